/*
 * Shows the first sign-in page and sends the member on to the phone or e-mail scene, the one-tap
 * page, an outside service or a visitor's account. What is typed is turned into `name` on each
 * render, and that one value decides the refusal text, the button and the scene. Two gates stand
 * before most roads: the stored consent, asked for in a dialog over the page, and the agreement
 * box checked by `ifAgreed`. Demo builds leave out the one-tap login, the outside services and the
 * agreement line.
 */
import { useEffect, useState } from 'react';
import { BackHandler, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FormPage } from '../../../components/Auth/FormPage';
import { LoginButton } from '../../../components/Auth/LoginButton';
import { LoginField } from '../../../components/Auth/LoginField';
import { LoginNavBar } from '../../../components/Auth/LoginNavBar';
import { loginStyles } from '../../../components/Auth/loginStyles';
import { SignInProgress } from '../../../components/Auth/SignInProgress';
import { Tips } from '../../../components/button/Tips';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { Picture } from '../../../components/Picture/Picture';
import { fetchedLater } from '../../../hoc/fetchedLater';
import { openScene } from '../../../navigations/navigation';
import { IsAndroid } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { PHONE_REG } from '../../../services/constants/patterns';
import { AUTH_LENGTH, LOGIN_TYPE } from '../../../services/constants/signIn';
import { jsonStorage } from '../../../services/jsonStorage';
import { session } from '../../../services/session';
import { strings } from '../../../services/translations';
import { AUTH_CODE, stopLoading, visitorLogin } from '../../../state/accounts/actions';
import { askedCode } from '../../../state/accounts/askedCode';
import { USER_NAME_KEY } from '../../../state/accounts/signedIn';
import { loadAreas } from '../../../state/loadAreas';
import { action } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { formatPhoneNumber, nationalNumber } from '../../../utils/phoneNumbers';
import { unreachable } from '../../../theme/covered';
import { isUSA } from '../../../utils/isUSA';
import { showRootToast } from '../../../utils/rootToast';
import { isChineseCharacter, lengthOf } from '../../../utils/texts';
import { withPlainDigits } from '../../../utils/typedNumber';
import { isAccountEmail } from '../../../utils/validation';
import { FooterAgree } from './FooterAgree';
import { PolicyDialog } from './PolicyDialog';
import { useOneTapLogin } from './useOneTapLogin';
import { usePolicyConsent } from './usePolicyConsent';

/**
 * Imported dynamically, apart from the code of this page. The fallback given below uses the
 * `thirdLogin` style to hold the place meanwhile.
 */
const ThirdPartyLogin = fetchedLater(() => import('./ThirdPartyLogin'));

const isPhone = (name: string) => PHONE_REG.test(name);
const isAccountName = (name: string) => isPhone(name) || isAccountEmail(name);

/** Offers the name that signed in last, unless the member has typed already. */
function useAccountName() {
  const [userName, setUserName] = useState('');
  const [known, setKnown] = useState('');
  useEffect(() => {
    const offerLast = async () => {
      const last = await jsonStorage.get<string>(USER_NAME_KEY);
      // A name that is missing or no longer passes the checks is removed from storage and not
      // offered.
      if (!last || !isAccountName(last)) return jsonStorage.delete(USER_NAME_KEY);
      setKnown(last);
      // The read takes time, so the updater looks at the text as it is by then: anything typed in
      // between wins over the stored name.
      setUserName((typed) => typed || last);
    };
    offerLast().catch(() => undefined);
  }, []);
  // True as long as the field holds exactly the stored name. One changed character makes it false,
  // and typing the name back makes it true again.
  return { userName, setUserName, isKnown: userName === known };
}

const AREAS_AFTER = 3000;

function refuse() {
  if (IsAndroid()) BackHandler.exitApp();
  // Elsewhere an application cannot end itself: the question stays.
  else showRootToast(strings('login.policy_toast_tips'));
}

/** Every road into the application begins here. Visitors come back to it for a real account. */
export default function InitLogin() {
  const dispatch = useDispatch();
  const isVisitor = useSelector((state: RootState) => state.auth.isVisitor);
  const appInReview = useSelector((state: RootState) => state.users.appInReview);
  const { userName, setUserName, isKnown } = useAccountName();
  // Demo builds show no agreement line, so the box starts as ticked there: otherwise `ifAgreed`
  // would turn down every press with no box to tick.
  const [isSelect, setIsSelect] = useState(session.isDemoEnv);
  const { hasConsent, agree } = usePolicyConsent();
  const oneTapLogin = useOneTapLogin(hasConsent === true);
  const loginType = isUSA() ? LOGIN_TYPE.EMAIL : LOGIN_TYPE.PHONE;
  const isFullBuild = !session.isDemoEnv;
  // Compared with `false` and not negated: while the answer is neither true nor false, no dialog
  // appears and `useOneTapLogin` is not given a go-ahead either.
  const asksForConsent = !isVisitor && hasConsent === false;
  const phone = nationalNumber(userName);
  // A mainland number is used in its bare form, so "+86 138 0000 0001" becomes "13800000001".
  // Anything else is only trimmed and has to pass as an e-mail address.
  const name = isPhone(phone) ? phone : userName.trim();
  // Digits alone, with or without a plus, get the hint about mainland numbers; other texts get the
  // general one. It is shown only while `name` is not valid.
  const refusal = /^\+?\d+$/.test(phone) ? strings('login.mainland_only') : strings('login.illegal_phone_or_email');

  useEffect(() => {
    // An earlier run may have left it on.
    dispatch(stopLoading());
    // Puts a code requested before a restart back into the store by the same action as a fresh
    // request. Without a kept one, nothing is dispatched.
    void askedCode.read().then((asked) => asked && dispatch(action(AUTH_CODE.SUCCESS, asked)));
    // Loads the code of the other areas while the member reads this page.
    const timer = setTimeout(() => dispatch(loadAreas()), AREAS_AFTER);
    // Leaving the page within the three seconds cancels the loading from here.
    return () => clearTimeout(timer);
  }, [dispatch]);

  // Chinese characters bring up a toast but are still written to the field, so the member sees
  // what to correct.
  const changeName = (text: string) => {
    if (isChineseCharacter(text)) showRootToast(strings('login.illegal_phone_or_email'), true);
    setUserName(text);
  };
  // Returns a handler and does not run anything yet. The event is counted before the box is
  // checked, so presses that end in the toast are counted too.
  const ifAgreed = (event: string, go: () => void) => () => {
    analytics.onEvent(event);
    if (isSelect) go();
    else showRootToast(strings('login.policy_toast_tips'));
  };
  // The form of the name picks the scene, not the region: a mainland number opens the phone scene
  // even where e-mail is the default.
  const open = () => openScene(isPhone(name) ? 'phoneLogin' : 'emailLogin', { userName: name });
  // Only a name that differs from the stored one is questioned. "1 (312) 555-0142" starts with 1
  // and passes as a mainland number, so the dialog asks first and its right button calls `open`.
  const next = ifAgreed('num_top_login_next', () => {
    // American numbers with their leading 1 read like those of the mainland.
    const isDoubtful =
      loginType === LOGIN_TYPE.EMAIL && isPhone(name) && !isKnown && /^\D*1/.test(withPlainDigits(userName));
    if (!isDoubtful) return open();
    ShowConfirmDialog.show({
      message: strings('login.is_mainland', { phone: formatPhoneNumber(name) }),
      onRightPress: open,
    });
  });
  const enterAsVisitor = () => {
    analytics.onEvent('num_tap_visitor_login');
    dispatch(visitorLogin());
  };

  // The dialog is a sibling of the page and not its child, because `unreachable` is spread over
  // the page while consent is asked for and would cover the dialog as well.
  return (
    <View style={loginStyles.page}>
      <View style={loginStyles.page} {...(asksForConsent && unreachable)}>
        <FormPage
          bar={
            <LoginNavBar
              showLeft={isVisitor}
              rightText={isVisitor || !isFullBuild ? undefined : strings('login.visitor_login')}
              onPress={enterAsVisitor}
            />
          }
        >
          <Picture source={Images.login.logo} style={styles.logo} />
          <Text accessibilityRole="header" style={styles.appName}>
            {strings('control.app_name')}
          </Text>
          <LoginField
            testID="login_input"
            value={userName}
            onChangeText={changeName}
            length={lengthOf(userName, AUTH_LENGTH.Email)}
            refusal={!isAccountName(name) && refusal}
            autoComplete="username"
            placeholder={strings(
              loginType === LOGIN_TYPE.EMAIL ? 'register.input_email' : 'register.input_placeholder',
            )}
            style={[styles.input, Boolean(userName) && styles.besideCross]}
            onSubmitEditing={isAccountName(name) ? next : undefined}
          />
          <LoginButton testID="login_next" disabled={!isAccountName(name)} style={styles.next} onPress={next}>
            {strings('common.next')}
          </LoginButton>
          {isFullBuild && loginType === LOGIN_TYPE.PHONE && (
            <LoginButton
              outlined
              testID="login_one_pass"
              disabled={!oneTapLogin}
              style={styles.oneTap}
              onPress={ifAgreed('num_top_onepass_login', () => void oneTapLogin?.openPage())}
            >
              {strings('login.login_one_pass')}
            </LoginButton>
          )}
          {isFullBuild && <Tips tips={strings('login.usernameTips')} style={[loginStyles.tips, styles.tips]} />}
          <View style={styles.space} />
          {isFullBuild && !appInReview && (
            <ThirdPartyLogin disabled={!isSelect} fallback={<View style={loginStyles.thirdLogin} />} />
          )}
          {isFullBuild && <FooterAgree isSelect={isSelect} onPress={setIsSelect} />}
        </FormPage>
      </View>
      {asksForConsent && <PolicyDialog onPressAgree={agree} onPressRefuse={refuse} />}
      <SignInProgress />
    </View>
  );
}

/**
 * `besideCross` applies only while there is text and replaces the right padding of 16 with 44.
 * `space` takes up the free height, which pushes the outside services and the agreement to the
 * bottom, and keeps at least 32 on small screens.
 */
const styles = createStyles({
  logo: { alignSelf: 'center', width: 72, height: 72, marginTop: 40 },
  appName: {
    marginTop: 12,
    marginBottom: 40,
    fontSize: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: '$fontColor',
  },
  input: { paddingRight: 16, textAlign: 'center' },
  besideCross: { paddingLeft: 28, paddingRight: 44 },
  next: { marginTop: 24 },
  oneTap: { marginTop: 16 },
  tips: { marginTop: 12, textAlign: 'center' },
  space: { flexGrow: 1, minHeight: 32 },
});
