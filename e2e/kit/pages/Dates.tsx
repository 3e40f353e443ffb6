import { useState } from 'react';
import { DateField } from '../../../app/components/DatePicker/DateField';
import { MonthGrid } from '../../../app/components/DatePicker/MonthGrid';
import { strings } from '../../../app/services/translations';
import { Shown } from '../Shown';

export default function Dates() {
  const [day, setDay] = useState<string>();
  const [chosen, setChosen] = useState('2026-09-16');
  return (
    <>
      <Shown as="a day of a form">
        <DateField
          required
          label={strings('profile.awardDate')}
          day={day}
          testID="open_date"
          onChange={(picked) => {
            console.log(picked);
            setDay(picked);
          }}
        />
        <DateField disabled label={strings('common.start_date')} day="2024-02-29" onChange={setDay} />
      </Shown>
      <Shown as="a month: first, last, chosen and marked days">
        <MonthGrid
          first="2026-08-10"
          last="2026-09-24"
          chosen={chosen}
          marked={['2026-09-01', '2026-09-02', '2026-09-16', '2026-09-21']}
          onPressDay={setChosen}
          onChangeMonth={(month) => console.log(month)}
        />
      </Shown>
    </>
  );
}
