import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { AppState, Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { ThemeColors } from '../theme/palette';
import { createStyles } from '../theme/styleSheet';
import { twoDigits } from '../utils/durations';

type Field = 'D' | 'H' | 'M' | 'S';

interface Props {
  /** Seconds to count down. */
  until?: number;
  /** Another `id` starts the count again, like another `until`. */
  id?: string;
  running?: boolean;
  onFinish?: () => void;
  onChange?: (count: number) => void;
  onPress?: () => void;
  timeToShow?: Field[];
  showLabel?: boolean;
  timeLabels?: { d?: string; h?: string; m?: string; s?: string };
  showSeparator?: boolean;
  language?: string;
  size?: number;
  digitStyle?: StyleProp<ViewStyle>;
  digitTxtStyle?: StyleProp<TextStyle>;
  timeLabelStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Counts seconds down, also while the application is in the background. */
function useCountdown({ until = 0, running = true, onFinish, onChange }: Props) {
  const start = Math.max(0, until);
  const [shown, setShown] = useState(start);
  const isRunning = useEffectEvent(() => running);
  const finish = useEffectEvent(() => onFinish?.());
  const tell = useEffectEvent((count: number) => onChange?.(count));

  useEffect(() => {
    let count = start;
    let last: number | undefined;
    let leftAt: number | undefined;

    const tick = () => {
      if (count === last || !isRunning() || leftAt !== undefined) return;
      const [now, before] = [count, last];
      last = now;
      count = Math.max(0, now - 1);
      setShown(count);
      if (now === 1 || (now === 0 && before !== 1)) {
        finish();
        tell(now);
      }
      if (now > 0) tell(now);
    };
    const timer = setInterval(tick, 1000);

    const listener = AppState.addEventListener('change', (appState) => {
      if (appState === 'background') leftAt = Date.now();
      if (appState !== 'active' || leftAt === undefined) return;
      // At 0 there is nothing to correct: the end has been reported, or the next tick reports it.
      if (isRunning() && count > 0) {
        count = Math.max(0, count - (Date.now() - leftAt) / 1000);
        last = undefined;
        setShown(count);
      }
      leftAt = undefined;
    });
    return () => {
      clearInterval(timer);
      listener.remove();
    };
  }, [start]);

  return shown;
}

function Counting(props: Props) {
  useTheme();
  const count = useCountdown(props);
  const { timeToShow = ['D', 'H', 'M', 'S'], timeLabels = {}, showSeparator = false, size = 15 } = props;
  const isChinese = props.language === 'zh';

  const fields = [
    { field: 'D', value: count / 86_400, label: timeLabels.d ?? 'Days', unit: '天' },
    { field: 'H', value: (count / 3600) % 24, label: timeLabels.h ?? 'Hours', unit: '时' },
    { field: 'M', value: (count / 60) % 60, label: timeLabels.m ?? 'Minutes', unit: '分' },
    { field: 'S', value: count % 60, label: timeLabels.s ?? 'Seconds', unit: '秒' },
  ] as const;
  const shows = (index: number) => index < fields.length && timeToShow.includes(fields[index].field);
  const separator = (text: string): ReactNode => (
    <Text style={[styles.separator, { fontSize: size * 1.2 }, props.separatorStyle]}>{text}</Text>
  );

  const blocks = fields.map(({ field, value, label, unit }, index) => {
    if (!shows(index)) return null;
    const isLast = field === 'S';
    return (
      <View key={field} style={styles.row}>
        <View style={styles.field}>
          <View style={[styles.digits, props.digitStyle]}>
            <Text style={[styles.digitText, { fontSize: size }, props.digitTxtStyle]}>{twoDigits(value)}</Text>
          </View>
          {props.showLabel && label ? (
            <Text style={[styles.label, { fontSize: size / 1.8 }, props.timeLabelStyle]}>{label}</Text>
          ) : null}
        </View>
        {isLast && isChinese && separator(unit)}
        {!isLast && showSeparator && shows(index + 1) && separator(isChinese ? unit : ':')}
      </View>
    );
  });
  return (
    <View style={props.style}>
      {props.onPress ? (
        <Pressable accessibilityRole="button" style={styles.row} onPress={props.onPress}>
          {blocks}
        </Pressable>
      ) : (
        <View accessible accessibilityRole="timer" style={styles.row}>
          {blocks}
        </View>
      )}
    </View>
  );
}

export const CountDown = (props: Props) => <Counting key={`${props.id} ${props.until}`} {...props} />;
export default CountDown;

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  field: { alignItems: 'center' },
  digits: { margin: 2, paddingVertical: 2, paddingHorizontal: 4, borderRadius: 5, backgroundColor: '#FAB913' },
  digitText: { fontWeight: 'bold', fontVariant: ['tabular-nums'], color: ThemeColors.black000 },
  label: { color: '$fontColor' },
  separator: { marginHorizontal: 2, fontWeight: 'bold', color: '$fontColor' },
});
