/*
 * Shows the dialog in which a doctor sets the price of a consultation coupon and hands the coupon
 * to the caller. The typed text is the caller's state; here it is read as a number and compared
 * with the usual price of the practice. The resulting problem is shown at the field and also stops
 * the sending, so the message and the send button follow the same check.
 */
import { Text, View } from 'react-native';
import { useStore } from 'react-redux';
import { useTheme } from '../../../context/ThemeManager';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { CouponToSend } from '../../../state/patientMessages/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { readTyped } from '../../../utils/typedNumber';
import { DialogBox } from '../../../components/ConfirmDialog/DialogBox';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { InputAndUnit } from '../../../components/PracticeInfo/InputAndUnit';

interface Props {
  currentSessionId: string;
  /** What is typed; until then the consultation is free. The chat keeps it while a notification hides the window. */
  price?: string;
  /**
   * Receives the raw text, so a wrong entry stays in the field and can be corrected.
   */
  setPrice: (price: string) => void;
  onHideCoupon: () => void;
  addCoupon: (coupon: CouponToSend) => void;
}

/** Asks what the consultation costs the patient who uses the coupon. */
export function ConsultationCouponModal({ currentSessionId, price, setPrice, onHideCoupon, addCoupon }: Props) {
  useTheme();
  const { getState } = useStore<RootState>();
  // The server is asked only if the store has no practice info. `getState` reads the store when
  // the request runs and does not subscribe to it.
  const practice = useApiRequest(async () => getState().chronicPain.practiceInfo ?? api.getPracticeInfo());
  const usualPrice = practice.data?.InquiryRate;
  // An untouched field counts as 0. A cleared one is an empty string and goes through `readTyped`,
  // where undefined stands for text that is not accepted.
  const value = price === undefined ? 0 : readTyped(price, { least: 0 });

  const findProblem = () => {
    if (value === undefined) return strings('chronicPain.only_integers');
    // The coupon has to be strictly cheaper: with a usual price of 100, 99 passes and 100 is
    // refused. An unknown usual price gives no problem here, but `send` holds the coupon back.
    return usualPrice !== undefined && value >= usualPrice ? strings('chronicPain.less_than_price') : undefined;
  };
  const problem = findProblem();

  // Without a usual price, a tap only starts the request again, unless it is still running, and
  // the doctor has to tap once more. With a problem nothing happens, as the message is already
  // visible. An untouched field sends the Value '0'.
  const send = () => {
    if (usualPrice === undefined) {
      // A coupon without a price to compare with could cost more than the consultation.
      if (!practice.loading) void practice.run();
    } else if (!problem) addCoupon({ Value: String(value), SessionId: currentSessionId });
  };

  return (
    <View style={styles.mask}>
      <DialogBox
        title={strings('chronicPain.free_con_coupon')}
        buttons={[
          { text: strings('common.cancel'), quiet: true, testID: 'coupon_cancel', onPress: onHideCoupon },
          { text: strings('common.send'), testID: 'coupon_send', onPress: send },
        ]}
      >
        <View style={styles.content}>
          <Text style={styles.text}>{strings('chronicPain.coupon_num', { num: 1 })}</Text>
          <View style={styles.price}>
            <Text style={[styles.text, styles.label]}>{`${strings('chronicPain.discounted_price')}:`}</Text>
            <InputAndUnit
              testID="coupon_price"
              accessibilityLabel={strings('chronicPain.discounted_price')}
              value={price ?? ''}
              // The 0 is only a placeholder. As a value, it would stay beside the typed digits.
              placeholder={price === undefined ? '0' : undefined}
              problem={problem}
              unit={strings('chronicPain.yuan')}
              onChangeText={setPrice}
            />
          </View>
          <Text style={styles.tip}>{strings('chronicPain.start_coupon_con')}</Text>
        </View>
      </DialogBox>
    </View>
  );
}

/**
 * The minHeight of 36 is two lines of 18, so the dialog is equally high whether the tip takes one
 * line or two.
 */
const styles = createStyles({
  // High enough to stay above the keyboard.
  mask: { flex: 1, alignItems: 'center', paddingTop: 130, backgroundColor: 'rgba(0,0,0,0.6)' },
  content: { alignSelf: 'stretch', paddingHorizontal: 20, paddingBottom: 18 },
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  price: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 10, marginTop: 12 },
  label: { flexShrink: 0 },
  tip: { minHeight: 36, marginTop: 14, fontSize: 12, lineHeight: 18, color: '$grayDarkFont3' },
});
