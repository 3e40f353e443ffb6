import { useRef } from 'react';
import { strings } from '../../services/translations';
import type { FloatingInputHandle } from '../TextInput/FloatingInput';
import { MarkedPassword } from './MarkedPassword';
import type { useNewPassword } from './useNewPassword';

interface Props {
  fields: ReturnType<typeof useNewPassword>['fields'];
  autoFocus?: boolean;
  onSubmit: () => void;
}

/** The fields for a new password and its confirmation. */
export function NewPasswordFields({ fields: [first, second], autoFocus, onSubmit }: Props) {
  const confirmation = useRef<FloatingInputHandle>(null);
  return (
    <>
      <MarkedPassword
        {...first}
        showRule
        testID="new_password"
        label={strings('register.input_password')}
        autoFocus={autoFocus}
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <MarkedPassword
        {...second}
        ref={confirmation}
        testID="confirm_password"
        label={strings('register.confirm_password')}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
