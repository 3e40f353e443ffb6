import { strings } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import { BottomButton } from '../button/BottomButton';

interface Props {
  status?: string;
  onPress: () => void;
  disabled?: boolean;
  btnText?: string;
  testID?: string;
}

const CLOSED: readonly unknown[] = [VerifyStatusEnums.PendingVerify, VerifyStatusEnums.Verified];

/** Hands papers in, as long as the review takes any. */
export const SubmitButton = ({ status, onPress, disabled, btnText = strings('common.submit'), testID }: Props) => (
  <BottomButton
    testID={testID}
    hide={CLOSED.includes(status)}
    active={!disabled}
    text={btnText}
    onPress={disabled ? undefined : onPress}
  />
);
