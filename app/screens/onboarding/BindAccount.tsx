/*
 * Shows one form with two modes, phone with code or e-mail with password, and dispatches the
 * binding action that fits the mode. The fields are kept in local state and their validity is
 * worked out anew on each render. The same `isComplete` marks the last field as valid, enables the
 * button and guards `submit`, so these cannot disagree. Requests and their loading flag live in
 * the store.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AuthCode } from '../../components/Auth/AuthCode';
import { BindPhoneSubmit } from '../../components/Auth/BindPhoneSubmit';
import { EmailInput } from '../../components/Auth/EmailInput';
import { FormPage } from '../../components/Auth/FormPage';
import { loginStyles } from '../../components/Auth/loginStyles';
import { PasswordInput } from '../../components/Auth/PasswordInput';
import { PhoneInput } from '../../components/Auth/PhoneInput';
import { SignInProgress } from '../../components/Auth/SignInProgress';
import { Tips } from '../../components/button/Tips';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { PHONE_REG } from '../../services/constants/patterns';
import { AUTH_LENGTH, LOGIN_TYPE } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { requestAuthCodePhoneBind, thirdPartyBindEmail, thirdPartyBindPhone } from '../../state/accounts/actions';
import type { RootState } from '../../state/rootReducer';
import { isUSA } from '../../utils/isUSA';
import { isAccountEmail, isAccountPassword } from '../../utils/validation';
import type { ValueOf } from '../../utils/valueOf';

/** Gives the account of an outside service a phone number, or an e-mail address with a password, to sign in with. */
export default function BindAccount() {
  const dispatch = useDispatch();
  const loginLoading = useSelector((state: RootState) => state.users.loginLoading);
  // `isUSA` is read for the first render only; afterwards the link at the bottom decides the mode.
  const [bindType, setBindType] = useState<ValueOf<typeof LOGIN_TYPE>>(isUSA() ? LOGIN_TYPE.EMAIL : LOGIN_TYPE.PHONE);
  // All four values live here and not in the inputs, so switching the mode and back keeps what was
  // typed, although the inputs themselves are unmounted.
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');

  const byPhone = bindType === LOGIN_TYPE.PHONE;
  // Spaces around the address are forgiven: the trimmed text is both checked and sent, while the
  // field keeps showing what was typed. The password is not trimmed.
  const address = email.trim();
  const isValidPhone = PHONE_REG.test(phone);
  const isAddress = isAccountEmail(address);
  // Only the fields of the current mode count. A complete phone and code do not enable the button
  // once the member has switched to e-mail.
  const isComplete = byPhone
    ? isValidPhone && code.length === AUTH_LENGTH.Code
    : isAddress && isAccountPassword(password);

  const submit = () => {
    // The keyboard of the password field calls `submit` directly, past the button, so the check
    // has to be made here too. `loginLoading` stops a second request while the first is under way.
    if (!isComplete || loginLoading) return;
    // The code goes alone, without the number: that was handed over when the code was requested
    // with `requestAuthCodePhoneBind`.
    dispatch(byPhone ? thirdPartyBindPhone(code) : thirdPartyBindEmail(address, password));
  };

  return (
    <>
      <FormPage bar={<CommonNavBar title={strings('register.bind_account')} />}>
        <View style={loginStyles.fields}>
          {byPhone ? (
            <>
              <PhoneInput phone={phone} onChangePhone={setPhone} isValid={isValidPhone} />
              <AuthCode
                phone={phone}
                code={code}
                onChangeCode={setCode}
                canGetCode={isValidPhone}
                requestCode={() => requestAuthCodePhoneBind(phone)}
                isValid={isComplete}
              />
            </>
          ) : (
            <>
              <EmailInput email={email} onChangeEmail={setEmail} isValid={isAddress} />
              <PasswordInput
                password={password}
                onChangePassword={setPassword}
                placeholder={strings('register.password_title')}
                isValid={isComplete}
                onSubmitEditing={submit}
              />
              <Tips tips={strings('register.password_rule')} style={loginStyles.tips} />
            </>
          )}
        </View>
        <BindPhoneSubmit valid={isComplete} submit={submit} submitText={strings('common.done')} />
        <PressableOpacity
          testID="bind_switch_mode"
          style={loginStyles.link}
          onPress={() => setBindType(byPhone ? LOGIN_TYPE.EMAIL : LOGIN_TYPE.PHONE)}
        >
          <Text style={loginStyles.linkText}>
            {byPhone ? strings('login.bind_email') : strings('login.bind_phone')}
          </Text>
        </PressableOpacity>
      </FormPage>
      <SignInProgress />
    </>
  );
}
