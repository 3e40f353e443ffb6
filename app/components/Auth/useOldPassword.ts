import { useState } from 'react';
import { PASSWORD_REG_OLD } from '../../services/constants/patterns';
import { PASSWORD_LENGTH } from './MarkedPassword';

/** The password that a member changes: its text, whether it may be sent, and how its field is marked. */
export function useOldPassword() {
  const [oldPassword, setOldPassword] = useState('');
  const [mark, setMark] = useState<boolean>();
  const isValid = PASSWORD_REG_OLD.test(oldPassword);

  const change = (text: string) => {
    setOldPassword(text);
    if (text.length < PASSWORD_LENGTH.min) setMark(undefined);
    else if (PASSWORD_REG_OLD.test(text)) setMark(true);
  };
  const field = { value: oldPassword, mark, onChangePassword: change, onBlur: () => setMark(isValid) };
  return { oldPassword, isValid, field };
}
