/*
 * Draws one department as a pressable row: its name in the given language, its head count in
 * brackets and an arrow. It holds no state; a press hands the whole record to onPressItem, and the
 * parent decides where that leads. The name gives way when space is short, since it alone may
 * shrink, so the count stays readable beside it.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DepartmentStatistics } from '../../state/colleagues/colleague';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  data: DepartmentStatistics;
  language: Language;
  /**
   * Pass the same function between renders, because memo compares props by identity and a new one
   * redraws the row.
   */
  onPressItem: (department: DepartmentStatistics) => void;
}

/** A department, and how many people work there. */
export const DepartmentItem = memo(function DepartmentItem({ data, language, onPressItem }: Props) {
  useTheme();
  // A department without CountUser shows (0), not (undefined).
  return (
    <TouchableHighlightEx testID={`department_${data.kqvId}`} onPress={() => onPressItem(data)}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {inEitherLanguage(data.Name, language)}
        </Text>
        <Text style={styles.count}>{`(${data.CountUser ?? 0})`}</Text>
        <View style={styles.end}>
          <Picture source={Images.arrow.next} style={styles.arrow} />
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginLeft: 20,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '$borderColor2',
  },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  count: { marginLeft: 6, fontSize: 14, lineHeight: 22, color: '$themeColor' },
  end: { flexGrow: 1, alignItems: 'flex-end', marginLeft: 12 },
  arrow: { width: 16, height: 16 },
});
