import type { Ref } from 'react';
import { useDispatch } from 'react-redux';
import { LoginButton } from '../../../components/Auth/LoginButton';
import { strings } from '../../../services/translations';
import { login, loginOrRegisterByPhone } from '../../../state/accounts/actions';
import { useHandle } from '../../../utils/useHandle';

interface Props {
  ref?: Ref<{ onSubmit: () => void }>;
  phone: string;
  code: string;
  password: string;
  /** By the code of a text message, in place of the password. */
  isAC: boolean;
  disabled: boolean;
}

/** Signs in with a number and its code or password. */
export function PhoneSubmitWithData({ ref, phone, code, password, isAC, disabled }: Props) {
  const dispatch = useDispatch();
  const onSubmit = () => void dispatch(isAC ? loginOrRegisterByPhone(phone, code) : login(phone, password));
  useHandle(ref, () => ({ onSubmit }));
  return (
    <LoginButton testID="login_phone_submit" disabled={disabled} onPress={onSubmit}>
      {strings('login.login_btn_text')}
    </LoginButton>
  );
}
