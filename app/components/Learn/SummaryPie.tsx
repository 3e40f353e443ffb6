import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { MustFit } from '../../platform/mustFit';
import { strings } from '../../services/translations';
import { SUMMARY_FIELDS, type SummaryField } from '../../state/uptodate/summaryFields';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

interface Props {
  /** From 0 to 100 each; no number, when that cannot be told. */
  data: readonly { name: SummaryField; percent: number }[];
  /** How much of the day's targets is reached, in percent. */
  total?: number;
  smallIcon?: boolean;
}

/** In parts of the radius, from the inner ring to the outer one. */
const RINGS = [
  { outer: 0.65, inner: 0.54, arc: 0.59 },
  { outer: 0.83, inner: 0.71, arc: 0.76 },
  { outer: 1, inner: 0.88, arc: 0.94 },
];
const STEP_TIME = 30;

/** Counts up to a number, and anew whenever it is another one. */
function useCounter(total: number) {
  const [count, setCount] = useState({ total, percent: 0 });
  if (count.total !== total) setCount({ total, percent: 0 });
  useEffect(() => {
    if (!(total > 0 && total < 100)) return;
    const timer = setInterval(
      () =>
        setCount((held) => {
          if (held.percent + 1 >= total) clearInterval(timer);
          return { total, percent: held.percent + 1 };
        }),
      STEP_TIME,
    );
    return () => clearInterval(timer);
  }, [total]);
  return count.percent;
}

/** How far a member has come with each of the day's targets, and with all of them together. */
export function SummaryPie({ data, total = 0, smallIcon }: Props) {
  const isDark = checkIsDark(useTheme());
  const whole = Math.max(0, Math.floor(total));
  const counted = useCounter(smallIcon ? 0 : whole);
  // The small chart does not count up: its card can be kept as a picture at any moment.
  const percent = smallIcon ? whole : counted;
  const size = smallIcon ? 200 : 250;
  const radius = size / 2;
  const hasArcs = data.reduce((sum, ring) => sum + ring.percent, 0) > 0;
  return (
    <MustFit value>
      <View style={[styles.box, { width: size, height: size }]}>
        <Svg width={size} height={size} style={styles.rings}>
          {data.map((ring, index) => {
            const { outer, inner, arc } = RINGS[index];
            const { color, bgColor } = SUMMARY_FIELDS[ring.name];
            const centre = { cx: radius, cy: radius, fill: 'none' };
            const around = 2 * Math.PI * arc * radius;
            return [
              <Circle
                {...centre}
                key={`${ring.name} track`}
                r={((outer + inner) / 2) * radius}
                strokeWidth={(outer - inner) * radius}
                stroke={isDark ? 'rgba(255,255,255,0.08)' : bgColor}
              />,
              hasArcs && ring.percent > 0 && (
                <Circle
                  {...centre}
                  key={ring.name}
                  r={arc * radius}
                  strokeWidth={smallIcon ? 9 : 11}
                  strokeLinecap="round"
                  stroke={color}
                  strokeDasharray={`${(ring.percent / 100) * around} ${around}`}
                  transform={`rotate(-90 ${radius} ${radius})`}
                />
              ),
            ];
          })}
        </Svg>
        {total >= 100 ? (
          <Picture
            source={smallIcon ? Images.uptodate.trophyS : Images.uptodate.trophyL}
            style={smallIcon ? styles.smallTrophy : styles.trophy}
          />
        ) : (
          <>
            <Text style={[styles.percent, smallIcon && styles.smallPercent]}>{percent}%</Text>
            <Text style={styles.label}>{strings('study.total_complete')}</Text>
          </>
        )}
      </View>
    </MustFit>
  );
}

const styles = createStyles({
  box: { alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  trophy: { width: 72, height: 72 },
  smallTrophy: { width: 54, height: 54 },
  percent: { fontSize: 30, lineHeight: 36, ...FontStyles.style.bold, color: '$fontColor2' },
  smallPercent: { fontSize: 22, lineHeight: 28 },
  label: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
