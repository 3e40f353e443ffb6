import { useRef } from 'react';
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
const ROWS_ABOVE = 3;

/** A year is chosen, the present one in view. */
export function YearGrid({ first, last, chosen, onPressYear }: Props) {
  useTheme();
  const list = useRef<ScrollView>(null);
  const showChosen = () => {
    const row = Math.floor((chosen - first) / COLUMNS);
    list.current?.scrollTo({ y: (row - ROWS_ABOVE) * ROW, animated: false });
  };
  return (
    <ScrollView ref={list} contentContainerStyle={styles.years} onContentSizeChange={showChosen}>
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
