/*
 * Dispatches the e-mail sign-in from a button, and offers the same function through `ref` so that
 * a parent can trigger it without a press.
 */
import type { Ref } from 'react';
import { useDispatch } from 'react-redux';
import { LoginButton } from '../../components/Auth/LoginButton';
import { strings } from '../../services/translations';
import { loginOrRegisterByEmail } from '../../state/accounts/actions';
import { useHandle } from '../../utils/useHandle';

interface Props {
  ref?: Ref<{ onSubmit: () => void }>;
  email: string;
  password: string;
  disabled: boolean;
}

/** Signs in with an address and its password. */
export function EmailSubmitWithData({ ref, email, password, disabled }: Props) {
  const dispatch = useDispatch();
  const onSubmit = () => void dispatch(loginOrRegisterByEmail(email, password));
  // A call through the handle does not pass the button, so `disabled` does not hold it back: the
  // caller must check first.
  useHandle(ref, () => ({ onSubmit }));
  return (
    <LoginButton testID="login_email_submit" disabled={disabled} onPress={onSubmit}>
      {strings('login.login_btn_text')}
    </LoginButton>
  );
}
