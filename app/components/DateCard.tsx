import { Text, View } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { useLanguage } from '../context/useLanguage';
import { Language } from '../services/constants/locale';
import { createStyles } from '../theme/styleSheet';
import { formatDay, type Time } from '../utils/datePatterns';

/** A day over its year. */
export function DateCard({ time }: { time?: Time | null }) {
  useTheme();
  const language = useLanguage();
  const date = formatDay(time, language);
  // "2021.01.05" and "Jan 05, 2021"
  const [day, year] = language === Language.ZH ? [date.slice(5), date.slice(0, 4)] : [date.slice(0, 7), date.slice(8)];
  return (
    <View>
      <Text numberOfLines={1} style={styles.day}>
        {day}
      </Text>
      <Text style={styles.year}>{year}</Text>
    </View>
  );
}

const styles = createStyles({
  day: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: '$fontColor2' },
  year: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
