import { Platform, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginButton } from '../../components/Auth/LoginButton';
import { loginStyles } from '../../components/Auth/loginStyles';
import { NewPasswordFields } from '../../components/Auth/NewPasswordFields';
import { PlainNavBar } from '../../components/Auth/PlainNavBar';
import { useNewPassword } from '../../components/Auth/useNewPassword';
import { openScenes, popToScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { emailResetPassword, setEmailPassword, setPassword } from '../../state/accounts/actions';
import { TokenType } from '../../state/accounts/userEnums';
import { resetUserPassword } from '../../state/profile/actions';
import { isPasswordChanging } from '../../state/profile/selectors';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

/**
 * Goes back to the page that asked for a password, because a used code cannot be entered again. Otherwise it goes one
 * scene back.
 */
const leave = () => popToScene(openScenes().includes('emailLogin') ? 'emailLogin' : 'resetPasswordValidate');

/** Asks for a new password, and sends it by the road that led here: a verified code, or the old password. */
export default function SetPassword({ oldPassword }: { oldPassword?: string }) {
  const dispatch = useDispatch();
  const scene = useScene();
  const tokenType = useSelector((state: RootState) => state.users.tokenType);
  const isLogin = useSelector((state: RootState) => Boolean(state.users.token));
  const isReset = useSelector((state: RootState) => state.auth.isVisitor);
  const isChanging = useSelector(isPasswordChanging);
  const { isConfirmed, passwords, fields } = useNewPassword();
  // A browser has no other way back.
  const hasBar = isLogin || Platform.OS === 'web';

  const request = () => {
    // The old password comes first: a code may have been requested on the way here and never entered.
    if (oldPassword) return resetUserPassword({ OldPassword: oldPassword, ...passwords, isLogin });
    if (tokenType === TokenType.EmailRegisterConfirm) return setEmailPassword(passwords);
    if (tokenType === TokenType.EmailResetPassword || tokenType === TokenType.PhoneResetPassword) {
      return emailResetPassword({ ...passwords, isReset, isLogin });
    }
    return setPassword({ ...passwords, isLogin });
  };
  const [submit] = useSending(async () => {
    const isMember = isLogin && !isReset;
    if (isConfirmed && (await ask(dispatch, request())) === 'done' && isMember) scene.returnTo('accountSetting');
  });

  return (
    <FormPage
      bar={hasBar ? <PlainNavBar onPressLeft={leave} /> : <View style={styles.top} />}
      title={strings('register.password_title')}
    >
      <NewPasswordFields autoFocus fields={fields} onSubmit={submit} />
      <LoginButton
        testID="set_password_done"
        disabled={!isConfirmed || isChanging}
        style={loginStyles.submit}
        onPress={submit}
      >
        {strings('common.done')}
      </LoginButton>
    </FormPage>
  );
}

const styles = createStyles({ top: { height: 50 } });
