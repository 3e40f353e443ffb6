/*
 * Draws a medicine as a row whose name opens its detail scene. It takes either of two record
 * shapes and brings them to one id and one title before drawing. With showButton, a checkbox
 * replaces the arrow and calls onSelect instead of navigating. The row doesn't remember being
 * selected: the caller changes its own selection and hands selected back.
 */
import { memo } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { MedicineSummary, SelectedMedicine } from '../../state/medicine/medicineRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { DimmingPressable, PressableOpacity } from '../Pressable/PressableOpacity';

/**
 * Generic so that onSelect gets the same type that came in as data, and callers needn't tell the
 * two record shapes apart.
 */
interface Props<Medicine> {
  data?: Medicine | null;
  language: 'en' | 'zh';
  selected?: boolean;
  /** The medicine can be chosen and taken out again. */
  showButton?: boolean;
  /**
   * Called for choosing and for taking out alike, without saying which; the caller compares with
   * its own selection.
   */
  onSelect?: (data: Medicine) => void;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * memo loses the type parameter of a generic component, so the export below is cast back to the
 * type of this function.
 */
function MedicineRow<Medicine extends MedicineSummary | SelectedMedicine>({
  data,
  language,
  selected = false,
  showButton,
  onSelect,
  onPress,
  style,
}: Props<Medicine>) {
  useTheme();
  // Stands after the hook, so that hooks run in the same order when data comes later.
  if (!data) return null;
  // The key kqvId tells the shapes apart: with it, id and name come from kqvId and Name, else from
  // MedicineId and MedicineName. A record carrying both sets is read by the first.
  const [mId, names] = 'kqvId' in data ? [data.kqvId, data.Name] : [data.MedicineId, data.MedicineName];
  const title = inEitherLanguage(names, language);
  // onPress runs before the scene opens, so the caller can act while its own scene is still in
  // front. It adds to the navigation and can't stop it.
  const open = () => {
    onPress?.();
    openScene('medicineDetail', { mId, title });
    analytics.onWrapperAttrEvent('tap_medicine_item', title);
  };
  return (
    <View style={[styles.row, style]}>
      <PressableOpacity testID={`medicine_${mId}`} style={styles.name} onPress={open}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {!showButton && <Picture source={Images.arrow.enter_medicine} style={styles.arrow} />}
      </PressableOpacity>
      {showButton && (
        <DimmingPressable
          testID={`select_${mId}`}
          accessibilityRole="checkbox"
          accessibilityLabel={`${strings('common.add')} ${title}`}
          aria-checked={selected}
          style={styles.button}
          onPress={() => onSelect?.(data)}
        >
          <View style={[styles.circle, selected && styles.selected]}>
            <View style={[styles.bar, selected && styles.minus]} />
            {!selected && <View style={[styles.bar, styles.upright]} />}
          </View>
        </DimmingPressable>
      )}
    </View>
  );
}

/** A medicine of the library, or one that has been chosen there. */
export const MedicineItem = memo(MedicineRow) as typeof MedicineRow;

/**
 * The sign is drawn from bars of 11 by 2: two crossed white ones on a filled circle make a plus,
 * one coloured bar on an emptied circle a minus. In the style arrays, selected and minus come last
 * because later styles win.
 */
const styles = createStyles({
  row: { flexDirection: 'row', backgroundColor: '$backgroundThirdColor' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 10, paddingLeft: 16 },
  title: { flex: 1, marginRight: 16, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  arrow: { width: 16, height: 16, marginRight: 16 },
  button: { width: 52, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '$themeColor',
    backgroundColor: '$themeColor',
  },
  selected: { backgroundColor: '$backgroundThirdColor' },
  bar: { position: 'absolute', width: 11, height: 2, backgroundColor: 'white' },
  upright: { transform: [{ rotate: '90deg' }] },
  minus: { backgroundColor: '$themeColor' },
});
