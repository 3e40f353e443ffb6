/*
 * Shows a button that resets the sign-in and, where it is offered, a switch for signing in by
 * hand. The switch is drawn from local state, which starts from the saved choice; a change updates
 * that state, sends a log to the server and saves the choice in the store. While the manual way is
 * on, the reset button is disabled. `Method` and `Step` only lay out the numbered instructions.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonButton } from '../../components/button/CommonButton';
import { ThemeSwitch } from '../../components/button/ThemeSwitch';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { setUTDManualSetting } from '../../state/settings/actions';
import { getUpToDataCookies } from '../../state/uptodate/actions';
import { HAS_MANUAL_LOGIN, UTD_LOGIN_TYPE } from '../../state/uptodate/utdConstants';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';

const Method = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.box}>
    <View style={styles.header}>
      <Picture source={Images.uptodate.method_number} style={styles.icon} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * The number and the title share a line, and the children go below it across the full width of the
 * step.
 */
const Step = ({ number, title, children }: { number: number; title: string; children: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.stepTitle}>
      <View style={styles.badge}>
        <Text style={styles.number}>{number}</Text>
      </View>
      <Text style={[styles.text, styles.fill]}>{title}</Text>
    </View>
    {children}
  </View>
);

/** Ways out for a member whom the clinical reference keeps asking to sign in. The page is in Chinese alone. */
export default function UpdLoginMoreMethod() {
  useTheme();
  const dispatch = useDispatch();
  const isExpired = useSelector(({ users }: RootState) => users.updIsExpired);
  const savedChoice = useSelector(({ storage }: RootState) => storage.updManualEnable);
  // Read from the store once, on mounting; later changes of the saved choice do not move the
  // switch.
  const [isManual, setManual] = useState(savedChoice);
  // The switch has to stay within reach while it is on, even where `HAS_MANUAL_LOGIN` is false, or
  // the member could not turn it off. There it vanishes once it is turned off.
  const isOffered = isManual || HAS_MANUAL_LOGIN;

  const reset = () => {
    dispatch(getUpToDataCookies(true));
    // The dispatch is not awaited, so this counts taps and not successful resets.
    analytics.onEvent('num_utd_reset_login');
  };
  const change = (next: boolean) => {
    // The new value shows from the next rendering on; in this call `isManual` is still the former
    // choice, and `Type` relies on that. Turning the switch on sends `SERVER_LOGIN`, turning it
    // off `CLIENT_LOGIN`.
    setManual(next);
    // The server learns which way the member leaves.
    const Type = isManual ? UTD_LOGIN_TYPE.CLIENT_LOGIN : UTD_LOGIN_TYPE.SERVER_LOGIN;
    // Not awaited: a failed log shows an error, but the choice is saved all the same and the
    // switch does not turn back.
    api.createUptodateLoginMethodLog({ Type }).catch(showError);
    dispatch(setUTDManualSetting(next));
  };
  // The notice of expiry stands outside the scroll view, so it stays in sight while the methods
  // scroll.
  return (
    <View style={styles.screen}>
      <CommonNavBar title="更多方法" />
      {isExpired && (
        <View style={styles.box}>
          <Text style={styles.expired}>{strings('upd.utd_expired_message')}</Text>
        </View>
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <Method title="方法一">
          <Text style={styles.text}>点击下方“重置UpToDate”,退出UpToDate重新进入可正常使用。</Text>
          <View style={styles.button}>
            <CommonButton testID="upd_reset" disabled={isManual} onPress={reset}>
              重置UpToDate
            </CommonButton>
          </View>
        </Method>
        {isOffered && (
          <Method title="方法二">
            <Step number={1} title="点击下方按钮打开人工登录方式。">
              <View style={styles.choice}>
                <Text style={[styles.text, styles.fill]}>使用UpToDate人工登录</Text>
                <ThemeSwitch
                  testID="upd_manual"
                  accessibilityLabel="使用UpToDate人工登录"
                  value={isManual}
                  onValueChange={change}
                />
              </View>
            </Step>
            <Step
              number={2}
              title="重新点击页面“登录”，当出现以下页面，请点击右上角“手势”按钮登录，页面刷新后可正常使用。"
            >
              <Picture source={Images.uptodate.upd_login_manual} style={styles.picture} />
            </Step>
          </Method>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The bottom inset is read once, when the module loads: an inset of 34 gives a padding of 50. The
 * badge is 18 high beside text with a line height of 22, so its top margin of (22 - 18) / 2 = 2
 * centres it on the first line of a title that wraps.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: getSafeAreaInset().bottom + 16 },
  box: { marginTop: 12, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  expired: { fontSize: 14, lineHeight: 22, color: '$dangerFont' },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  icon: { width: 20, height: 20, marginRight: 8 },
  title: { fontSize: 16, ...FontStyles.style.bold, color: '$fontColor2' },
  text: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  fill: { flex: 1 },
  button: { height: 44, marginTop: 16 },
  step: { marginBottom: 16 },
  stepTitle: { flexDirection: 'row' },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    marginTop: 2,
    marginRight: 8,
    borderRadius: 9,
    backgroundColor: '$btnTheme',
  },
  number: { fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '$backgroundColor',
  },
  picture: { width: '100%', height: 180, marginTop: 12 },
});
