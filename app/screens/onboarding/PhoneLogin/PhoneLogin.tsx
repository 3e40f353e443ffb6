import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FormPage } from '../../../components/Auth/FormPage';
import { LoginNavBar } from '../../../components/Auth/LoginNavBar';
import { loginStyles } from '../../../components/Auth/loginStyles';
import { PhoneInput } from '../../../components/Auth/PhoneInput';
import { SignInProgress } from '../../../components/Auth/SignInProgress';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { api } from '../../../services/api';
import { isDecided } from '../../../services/api/http';
import { ENV_TYPE } from '../../../services/config';
import { PHONE_REG } from '../../../services/constants/patterns';
import { AUTH_LENGTH, LOGIN_BACK_TYPE } from '../../../services/constants/signIn';
import { strings } from '../../../services/translations';
import { clearLoginError } from '../../../state/accounts/actions';
import { LoginType } from '../../../state/accounts/userEnums';
import type { RootState } from '../../../state/rootReducer';
import { isAccountPassword } from '../../../utils/validation';
import type { ValueOf } from '../../../utils/valueOf';
import { PasswordWithData } from '../PasswordWithData';
import { AuthCodeWithData } from './AuthCodeWithData';
import { ImageCodeInput } from './ImageCodeInput';
import { PhoneSubmitWithData } from './PhoneSubmitWithData';
import { usePictureCode } from './usePictureCode';

const isTestBuild = ['dev', 'qa', 'staging'].includes(ENV_TYPE);

/** Signs in with a mainland mobile number and either a text-message code, which also makes new accounts, or a password. */
export default function PhoneLogin({ userName }: { userName: string }) {
  const dispatch = useDispatch();
  const error = useSelector((state: RootState) => state.users.error);
  const [mode, setMode] = useState<ValueOf<typeof LoginType>>(LoginType.AuthCode);
  const [phone, setPhone] = useState(userName);
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');

  const isValidPhone = PHONE_REG.test(phone);
  const { imageSrc, isMissing, imageCode, setImageCode, askForAnother } = usePictureCode(phone, isValidPhone);
  const byCode = mode === LoginType.AuthCode;
  const canGetCode = isValidPhone && imageCode !== '';
  const isComplete = byCode ? code.length === AUTH_LENGTH.Code : isAccountPassword(password);
  // Who cannot see the picture can still sign in with a password.
  const canSubmit = isComplete && (byCode ? canGetCode : isValidPhone);
  const submitButton = useRef<{ onSubmit: () => void }>(null);

  useEffect(() => {
    if (error) dispatch(clearLoginError());
  }, [error, dispatch]);

  const fillInTestCode = async () => {
    const [newest] = await api.getCode();
    if (newest) setCode(newest.AuthCode);
  };

  return (
    <>
      <FormPage
        bar={
          <LoginNavBar
            backType={LOGIN_BACK_TYPE.Back}
            rightText={byCode ? strings('login.password_login') : strings('login.code_login')}
            onPress={() => setMode(byCode ? LoginType.Password : LoginType.AuthCode)}
          />
        }
        title={strings('login.phone_login')}
      >
        <View style={loginStyles.fields}>
          <PhoneInput phone={phone} onChangePhone={setPhone} />
          <ImageCodeInput
            imageSrc={imageSrc}
            isMissing={isMissing}
            imageCode={imageCode}
            isOptional={!byCode}
            onChangeCode={setImageCode}
            onChangeImage={askForAnother}
          />
          {byCode ? (
            <AuthCodeWithData
              phone={phone}
              code={code}
              setCode={setCode}
              imageCode={imageCode}
              validPhone={canGetCode}
              clearInput={isDecided(error ?? {})}
            />
          ) : (
            <PasswordWithData
              password={password}
              setPassword={setPassword}
              canSubmit={canSubmit}
              onSubmitAction={() => submitButton.current?.onSubmit()}
            />
          )}
        </View>
        <PhoneSubmitWithData
          ref={submitButton}
          phone={phone}
          code={code}
          password={password}
          isAC={byCode}
          disabled={!canSubmit}
        />
        {isTestBuild && byCode && (
          <PressableOpacity
            testID="login_get_code"
            style={loginStyles.link}
            onPress={() => void fillInTestCode().catch(() => undefined)}
          >
            <Text style={loginStyles.linkText}>Get Code</Text>
          </PressableOpacity>
        )}
      </FormPage>
      <SignInProgress />
    </>
  );
}
