/*
 * Draws one medicine category as a row with its title, a capped count and an arrow, and reports a
 * press with the category's id.
 */
import { memo } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { MedicineCategory } from '../../state/medicine/medicineRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/**
 * Caps the number shown, not the data: 1500 medicines show as 999. A count of 0 or none shows no
 * number at all.
 */
const MOST_SHOWN = 999;

/**
 * Takes the first id that isn't empty. A PrimaryId of '' falls through to SecondaryId, which ??
 * would not do; with neither, the result is ''.
 */
export const categoryId = ({ PrimaryId, SecondaryId }: MedicineCategory) => PrimaryId || SecondaryId || '';

interface Props {
  data?: MedicineCategory | null;
  onPress: (id: string, category: MedicineCategory) => void;
}

/**
 * memo compares props by identity, so an onPress created anew on each render of the parent draws
 * the row again.
 */
export const CategoryItem = memo(function CategoryItem({ data, onPress }: Props) {
  useTheme();
  // Has to stay below the hook, which must run on every render, with or without data.
  if (!data) return null;
  const { Title, MedicineCount = 0 } = data;
  const id = categoryId(data);
  return (
    <PressableOpacity testID={`category_${id}`} style={styles.row} onPress={() => onPress(id, data)}>
      <Text numberOfLines={2} style={styles.title}>
        {Title}
      </Text>
      {MedicineCount > 0 && <Text style={styles.count}>{Math.min(MedicineCount, MOST_SHOWN)}</Text>}
      <Picture source={Images.arrow.enter_medicine} style={styles.arrow} />
    </PressableOpacity>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  count: { marginLeft: 12, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 6 },
});
