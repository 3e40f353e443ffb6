/*
 * Draws the bar from its props and keeps no state, so the choice of patients and the sending stay
 * with the parent. With 0 patients the number is grey and the button disabled; from 1 on the
 * number takes the button colour of the theme and the button can be pressed.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';

interface Props {
  /** How many patients are chosen. */
  number: number;
  onSend: () => void;
  /**
   * If left out, the word for sending is looked up at each render, so it follows a change of
   * language.
   */
  btnText?: string;
}

/** The bar at the foot of a picker: how many patients are chosen, and the button that sends to them. */
export function BottomSelectButton({ number, onSend, btnText = strings('common.send') }: Props) {
  useTheme();
  useLanguage();
  return (
    <View style={styles.bar}>
      <Text testID="selected_patients" style={styles.text}>
        {strings('patient.selected')} <Text style={[styles.number, number > 0 && styles.some]}>{number}</Text>
        {strings('patient.selected_unit')}
      </Text>
      <CommonButton testID="send_to_patients" disabled={!number} containerStyle={styles.button} onPress={onSend}>
        {btnText}
      </CommonButton>
    </View>
  );
}

/**
 * Added to both the height and the bottom padding, so the row keeps its place above the home
 * indicator. With an inset of 34 the bar is 98 high, of which 34 are padding, and 64 remain as on
 * other screens.
 */
const bottomInset = ifIphoneX(34, 0);

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64 + bottomInset,
    paddingHorizontal: 16,
    paddingBottom: bottomInset,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  number: { ...FontStyles.style.bold, color: '$grayDarkFont3' },
  some: { color: '$btnTheme' },
  button: { flex: 0, width: 132, height: 44, borderRadius: 22 },
});
