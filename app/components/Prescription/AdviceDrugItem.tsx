import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { quantityOf, useOf } from '../../state/medicine/medicineLines';
import type { MedicineLine } from '../../state/medicine/prescriptionRecords';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import type { ItemProps } from './ListContent';

/** One drug of a medication advice, in whose record the words stand for how it is taken. */
export function AdviceDrugItem({ item, language, idx, onDelete, disabled, isLast }: ItemProps<MedicineLine>) {
  useTheme();
  const name = inEitherLanguage(item.MedicineName, language);
  const remove = () => {
    analytics.onEvent('num_rp_delete_drug');
    onDelete?.(item.DrugId);
  };
  return (
    <View style={[styles.item, disabled && isLast && styles.last]}>
      <View style={styles.row}>
        <Text style={styles.number}>{idx + 1}.</Text>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.quantity}>{quantityOf(item)}</Text>
      </View>
      <Text style={[styles.text, styles.specification]}>
        {strings('prescription.specification')}：{item.Specification}
      </Text>
      <View style={styles.row}>
        <View style={styles.use}>
          <Text style={styles.text}>{useOf(item)}</Text>
          {item.TakeTime ? (
            <Text style={styles.text}>
              {strings('prescription.timing')}：{item.TakeTime}
            </Text>
          ) : null}
        </View>
        {disabled ? null : (
          <PressableOpacity
            accessibilityLabel={`${strings('prescription.delete')} ${name}`}
            style={styles.delete}
            onPress={remove}
          >
            <Text style={styles.deleteText}>{strings('prescription.delete')}</Text>
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  item: { gap: 4, paddingVertical: 12, borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  last: { borderBottomWidth: 0 },
  row: { flexDirection: 'row' },
  number: {
    minWidth: 22,
    paddingRight: 4,
    ...FontStyles.style.bold,
    fontSize: 16,
    lineHeight: 22,
    fontStyle: 'italic',
    color: '$fontColor',
  },
  name: { flex: 1, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  quantity: { marginLeft: 12, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  text: { fontSize: 14, lineHeight: 21, color: '$fontColor2' },
  specification: { fontStyle: 'italic', color: '$grayDarkFont3' },
  use: { flex: 1, gap: 4 },
  delete: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: 44,
    marginVertical: -12,
    paddingLeft: 16,
  },
  deleteText: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline', color: '$themeColor' },
});
