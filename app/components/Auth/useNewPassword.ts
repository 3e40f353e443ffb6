import { useState } from 'react';
import { PASSWORD_REG } from '../../services/constants/patterns';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { lengthOf } from '../../utils/texts';
import { PASSWORD_LENGTH } from './MarkedPassword';

interface Entry {
  text: string;
  /** A password field was left since the text last changed. */
  finished: boolean;
}

/** A correct text is marked at once, a wrong one only after the member has left the field. */
const markOf = ({ text, finished }: Entry, isRight: boolean) => (text && (finished || isRight) ? isRight : undefined);

/** A new password, typed twice: both fields, and whether their texts agree. */
export function useNewPassword() {
  const [first, setFirst] = useState<Entry>({ text: '', finished: true });
  const [second, setSecond] = useState<Entry>({ text: '', finished: true });
  const isValid = PASSWORD_REG.test(first.text);
  const isConfirmed = isValid && first.text === second.text;

  const leave = () => {
    if (first.text && !isValid) showRootToast(strings('settings.password_error', PASSWORD_LENGTH), true);
    else if (second.text && !isConfirmed) showRootToast(strings('register.confirm_password_error'), true);
    setFirst({ ...first, finished: true });
    setSecond({ ...second, finished: true });
  };
  const fieldOf = (entry: Entry, set: (entry: Entry) => void, isRight: boolean) => ({
    value: entry.text,
    length: lengthOf(entry.text, PASSWORD_LENGTH.max),
    mark: markOf(entry, isRight),
    onChangePassword: (text: string) => set({ text, finished: false }),
    onBlur: leave,
  });
  return {
    isConfirmed,
    passwords: { Password1: first.text, Password2: second.text },
    fields: [fieldOf(first, setFirst, isValid), fieldOf(second, setSecond, isConfirmed)] as const,
  };
}
