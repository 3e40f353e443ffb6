import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CheckBoxWrapper } from '../button/CheckBoxWrapper';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface Props<Reason> {
  data: Reason;
  rightText?: string;
  onPress: (reason: Reason) => void;
  /** Without the line below. */
  noBorder?: boolean;
}

/** One of several reasons, of which one can be chosen. */
export function ReportRow<Reason extends { isChecked?: boolean }>({
  data,
  rightText,
  onPress,
  noBorder,
}: Props<Reason>) {
  useTheme();
  return (
    <DimmingPressable
      opacity={1}
      accessibilityRole="radio"
      accessibilityLabel={rightText}
      aria-checked={Boolean(data.isChecked)}
      style={[styles.row, noBorder && styles.noBorder]}
      onPress={() => onPress(data)}
    >
      <View aria-hidden style={styles.mark}>
        <CheckBoxWrapper
          disabled
          isChecked={data.isChecked}
          checkedImage={Images.common.contacts_icon_selected}
          unCheckedImage={Images.common.contacts_icon_uncheck}
        />
      </View>
      <Text style={styles.text}>{rightText}</Text>
    </DimmingPressable>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  mark: { pointerEvents: 'none' },
  noBorder: { borderBottomWidth: 0 },
  text: { flex: 1, marginLeft: 12, marginVertical: 16, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
