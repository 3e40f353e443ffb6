/*
 * Shows two scrolling columns, numbers and units, in a sheet, and takes the entry in the middle of
 * each as the choice. Scrolling or pressing changes only the state inside `Wheels`; the owner
 * hears of it when the button is pressed. The row height, the column height and the empty rows are
 * shared by the styles and the arithmetic, so that the entry that is read is the one inside the
 * band.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { BarButton } from '../button/BottomBar';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { PickerSheet } from './PickerSheet';

/**
 * The strings '1' to '10', as the columns compare and report entries as text.
 */
const NUMBERS = Array.from({ length: 10 }, (_, index) => String(index + 1));
const HEIGHT = 200;
const ROW_HEIGHT = 44;
/**
 * Empty space above and below the entries, without which the first and last could not reach the
 * middle. With it, the first is centred at 44 * 2.5 - 100 = 10, and the fourth at 3 * 44 + 10 =
 * 142. Back again, (142 + 100) / 44 is 5.5, which gives 5 - 2 = 3, the fourth entry's index.
 */
const EMPTY_ROWS = 2;
/** Brings the first entry into the middle; each further one is a row below. */
const TO_MIDDLE = ROW_HEIGHT * (EMPTY_ROWS + 0.5) - HEIGHT / 2;

/** Which entry lies in the middle of a column that is scrolled so far. */
const entryAt = (offset: number) => Math.floor((offset + HEIGHT / 2) / ROW_HEIGHT) - EMPTY_ROWS;

interface ColumnProps {
  entries: readonly string[];
  chosen: string;
  onChange: (entry: string) => void;
}

/**
 * The owner holds `chosen`; the column reports changes and moves itself. Its position comes from
 * `indexOf`, so `chosen` has to be one of `entries`.
 */
function Column({ entries, chosen, onChange }: ColumnProps) {
  const scroll = useRef<ScrollView>(null);
  // Without animation: on the way the column would stand on other entries, and one of them could be confirmed.
  const scrollTo = (entry: string) =>
    scroll.current?.scrollTo({ y: entries.indexOf(entry) * ROW_HEIGHT + TO_MIDDLE, animated: false });
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A column pulled beyond its ends can yield an index outside the list, such as -2 at an offset
    // of -60. There is no entry then, and the last choice stays.
    const entry = entries[entryAt(nativeEvent.contentOffset.y)];
    // Scroll events arrive many times a second, so only a change of entry is passed on.
    if (entry && entry !== chosen) onChange(entry);
  };
  // The first position is set on layout, as the column has no size to scroll in before that. The
  // two end events read the final offset too, in case the throttled scroll events missed it.
  return (
    <ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      style={styles.column}
      contentContainerStyle={styles.entries}
      onLayout={() => scrollTo(chosen)}
      onScroll={follow}
      onScrollEndDrag={follow}
      onMomentumScrollEnd={follow}
    >
      {entries.map((entry) => (
        <DimmingPressable
          key={entry}
          aria-selected={entry === chosen}
          style={styles.row}
          onPress={() => {
            // The choice is reported directly, as a press on the entry that already lies in the
            // middle moves nothing and brings no scroll event.
            onChange(entry);
            scrollTo(entry);
          }}
        >
          <Text style={[styles.entry, entry === chosen && styles.chosen]}>{entry}</Text>
        </DimmingPressable>
      ))}
    </ScrollView>
  );
}

interface Props {
  visible: boolean;
  title: string;
  units: readonly string[];
  selectedNumber?: string;
  selectedUnit?: string;
  onHide: () => void;
  onSelectNumber: (number: string) => void;
  onSelectUnit: (unit: string) => void;
}

/** A number from 1 to 10 with its unit. Nothing is chosen until it is confirmed. */
export const NumberUnitPicker = ({ visible, title, onHide, ...wheels }: Props) => (
  <PickerSheet visible={visible} label={title} onHide={onHide}>
    {visible ? <Wheels title={title} onHide={onHide} {...wheels} /> : null}
  </PickerSheet>
);

/**
 * Mounted only while the sheet is visible. Each opening therefore starts from the selected values
 * again, and a choice that was not confirmed is forgotten.
 */
function Wheels({
  title,
  units,
  selectedNumber,
  selectedUnit,
  onHide,
  onSelectNumber,
  onSelectUnit,
}: Omit<Props, 'visible'>) {
  useTheme();
  const [number, setNumber] = useState(selectedNumber || NUMBERS[0]);
  // With no units at all this is an empty string, and `confirm` then reports only the number.
  const [unit, setUnit] = useState(selectedUnit || (units[0] ?? ''));
  // Both values are reported before the sheet is hidden, even if neither was changed: opening and
  // confirming without a former choice gives '1' and the first unit.
  const confirm = () => {
    onSelectNumber(number);
    if (unit) onSelectUnit(unit);
    onHide();
  };
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.columns}>
        <View pointerEvents="none" style={styles.band} />
        <Column entries={NUMBERS} chosen={number} onChange={setNumber} />
        <Column entries={units} chosen={unit} onChange={setUnit} />
      </View>
      <BarButton active testID="picker_confirm" text="确定" style={styles.button} onPress={confirm} />
    </>
  );
}

/**
 * The band's top is (200 - 44) / 2 = 78. That is also where the first row lies when it is centred:
 * 88 points of padding less an offset of 10. The band takes no touches, so the columns can be
 * scrolled through it.
 */
const styles = createStyles({
  title: { ...FontStyles.style.bold, fontSize: 17, lineHeight: 24, textAlign: 'center', color: '$fontColor' },
  columns: { flexDirection: 'row', height: HEIGHT, marginVertical: 12, paddingHorizontal: 32 },
  column: { flex: 1, height: HEIGHT },
  entries: { paddingVertical: EMPTY_ROWS * ROW_HEIGHT },
  row: { alignItems: 'center', justifyContent: 'center', height: ROW_HEIGHT },
  entry: { fontSize: 16, lineHeight: 22, color: '$grayDarkFont3' },
  chosen: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  band: {
    position: 'absolute',
    top: (HEIGHT - ROW_HEIGHT) / 2,
    left: 16,
    right: 16,
    height: ROW_HEIGHT,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$borderColor2',
  },
  button: { marginHorizontal: 16 },
});
