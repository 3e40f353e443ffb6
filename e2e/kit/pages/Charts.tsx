import { View } from 'react-native';
import { LineChart } from '../../../app/components/Charts/LineChart';
import { Shown } from '../Shown';

const WIDTH = 328;
const days = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const day = new Date(2026, 3, 18 + index);
    return { label: `${day.getMonth() + 1}.${day.getDate()}`, text: day.toLocaleDateString('sv') };
  });
const wave = (count: number, height: number) =>
  Array.from({ length: count }, (_, index) => Math.round(height * (1 + Math.sin(index / 2)) * (index % 5 ? 0.5 : 0.3)));

const week = days(7);
const month = days(30);
const texts = (list: typeof week) => ({
  labels: list.map(({ label }) => label),
  dayTexts: list.map(({ text }) => text),
});

export default function Charts() {
  return (
    <>
      <Shown as="few patients in a week">
        <View testID="week">
          <LineChart
            {...texts(week)}
            series={{ name: 'New Patients', values: [0, 2, 3, 1, 0, 3, 2] }}
            width={WIDTH}
            height={230}
          />
        </View>
      </Shown>
      <Shown as="a month with many">
        <LineChart {...texts(month)} series={{ name: '新增患者', values: wave(30, 120) }} width={WIDTH} height={230} />
      </Shown>
      <Shown as="two to compare">
        <View testID="compared">
          <LineChart
            {...texts(week)}
            series={{ name: 'Me', values: [12, 30, 8, 0, 22, 41, 18], textOf: (value) => `${value}min` }}
            compared={{
              name: 'Institution',
              values: [20.4, 18, 22.9, 25, 21, 12, 9.5],
              textOf: (value) => `${Math.trunc(value)}min`,
            }}
            atLeast={30}
            width={WIDTH}
            height={250}
          />
        </View>
      </Shown>
      <Shown as="without a day">
        <LineChart labels={[]} series={{ name: '', values: [] }} width={WIDTH} height={120} />
      </Shown>
    </>
  );
}
