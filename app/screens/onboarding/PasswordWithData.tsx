import { PasswordInput } from '../../components/Auth/PasswordInput';

interface Props {
  password: string;
  setPassword: (password: string) => void;
  canSubmit: boolean;
  onSubmitAction: () => void;
}

/** The password of a sign-in, which the keyboard sends as well once the form is complete. */
export const PasswordWithData = ({ password, setPassword, canSubmit, onSubmitAction }: Props) => (
  <PasswordInput
    password={password}
    onChangePassword={setPassword}
    onSubmitEditing={canSubmit ? onSubmitAction : undefined}
  />
);
