import { useDispatch } from 'react-redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { requestZirEzoCert } from '../../../state/accounts/actions';
import { DeleteAccount } from './DeleteAccount';
import { OperationPage } from './OperationPage';
import { ResetReference } from './ResetReference';

function ResetAssistant() {
  const dispatch = useDispatch();
  return (
    <OperationPage
      title={strings('settings.reset_zirezo_cookie')}
      lead={strings('settings.reset_account_tip')}
      points={strings('settings.reset_account_steps', { name: 'ZirEzo' })}
      footer={
        <CommonButton testID="reset_assistant" onPress={() => dispatch(requestZirEzoCert(true))}>
          {strings('settings.reset_zirezo_cookie')}
        </CommonButton>
      }
    />
  );
}

/** Deletes the account, or signs in anew to one of the services that come with it. */
export default function AccountOperation({ type }: { type?: 'uptodate' | 'zirezo' }) {
  useLanguage();
  if (type === 'uptodate') return <ResetReference />;
  if (type === 'zirezo') return <ResetAssistant />;
  return <DeleteAccount />;
}
