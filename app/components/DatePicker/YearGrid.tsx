import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props {
  first: number;
  last: number;
  chosen: number;
  onPressYear: (year: number) => void;
}

const COLUMNS = 4;
const ROW = 48;

/** A year is chosen, the present one in view. */
export function YearGrid({ first, last, chosen, onPressYear }: Props) {
  useTheme();
  const [top] = useState(() => (Math.floor((chosen - first) / COLUMNS) - 2) * ROW);
  return (
    <ScrollView contentOffset={{ x: 0, y: Math.max(0, top) }} contentContainerStyle={styles.years}>
      {Array.from({ length: last - first + 1 }, (_, index) => first + index).map((year) => (
        <DimmingPressable
          key={year}
          testID={`year_${year}`}
          aria-selected={year === chosen}
          style={styles.year}
          onPress={() => onPressYear(year)}
        >
          <Text style={[styles.text, year === chosen && styles.chosen]}>{year}</Text>
        </DimmingPressable>
      ))}
    </ScrollView>
  );
}

const styles = createStyles({
  years: { flexDirection: 'row', flexWrap: 'wrap' },
  year: { alignItems: 'center', justifyContent: 'center', width: `${100 / COLUMNS}%`, height: ROW },
  text: { fontSize: 16, color: '$fontColor2' },
  chosen: { fontWeight: '700', color: '$btnTheme' },
});
