import { AuthCode } from '../../../components/Auth/AuthCode';
import { requestAuthCode } from '../../../state/accounts/actions';

interface Props {
  /** Without blanks. */
  phone: string;
  code: string;
  setCode: (code: string) => void;
  /** The letters of the picture, which go with the request for a code. */
  imageCode: string;
  /** The number is valid, and so is everything else that the form needs before it asks for a code. */
  validPhone: boolean;
  clearInput: boolean;
}

/** The code of a sign-in, which a text message brings. */
export function AuthCodeWithData({ phone, code, setCode, imageCode, validPhone, clearInput }: Props) {
  return (
    <AuthCode
      phone={phone}
      code={code}
      onChangeCode={setCode}
      canGetCode={validPhone}
      requestCode={(given) => requestAuthCode({ ...given, imageCode })}
      clearInput={clearInput}
    />
  );
}
