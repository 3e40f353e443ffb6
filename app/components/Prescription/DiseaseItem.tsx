/*
 * Draws one diagnosis as a rounded chip with a delete button over its top right corner. A press
 * hands the tag's `TagId`, not its name, to `onDelete`. The chip itself keeps no state, so it goes
 * away only when its owner draws the list without it.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DiagnosisTag } from '../../state/medicine/prescriptionRecords';
import { common } from '../../theme/images/frame';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import type { ItemProps } from './ListContent';

/** A diagnosis that can be taken out again. */
export function DiseaseItem({ item, language, onDelete }: ItemProps<DiagnosisTag>) {
  useTheme();
  // Serves both the visible text, which is cut to one line, and the button's spoken label, which
  // tells which diagnosis would go.
  const name = inEitherLanguage(item.TagName, language);
  return (
    <View style={styles.box}>
      <View style={styles.chip}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <PressableOpacity
        accessibilityLabel={`${strings('prescription.delete')} ${name}`}
        style={styles.delete}
        onPress={() => onDelete?.(item.TagId)}
      >
        <Picture source={common.delete} style={styles.icon} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The padding of the box leaves room for the button. The middle of its 44-point area lies 15
 * points in from the top and right edges (-7 + 22), so the 18-point icon spans 6 to 24 there,
 * across the chip's corner at 10.
 */
const styles = createStyles({
  box: { maxWidth: '100%', paddingTop: 10, paddingRight: 10 },
  chip: {
    justifyContent: 'center',
    minHeight: 34,
    paddingHorizontal: 16,
    borderRadius: 17,
    backgroundColor: '$btnTheme',
  },
  name: { fontSize: 14, lineHeight: 20, color: ThemeColors.white },
  // The icon lies on the corner of the chip, in the middle of an area that a finger hits.
  delete: {
    position: 'absolute',
    top: -7,
    right: -7,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 18, height: 18 },
});
