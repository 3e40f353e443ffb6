import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { useScene } from '../../../navigations/useScene';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { strings } from '../../../services/translations';
import { deleteAccount } from '../../../state/accounts/deleteAccount';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useSending } from '../../../utils/useSending';
import { OperationPage } from './OperationPage';

export function DeleteAccount() {
  const dispatch = useDispatch();
  const { close } = useScene();
  const userId = useSelector((state: RootState) => state.users.userId);
  const [remove] = useSending(async () => {
    if (userId) await deleteAccount(dispatch, userId);
  });
  return (
    <OperationPage
      title={strings('settings.delete_account')}
      lead={strings('settings.delete_account_tip')}
      points={strings('settings.delete_account_steps')}
      footer={
        <>
          <Text style={styles.warning}>{strings('settings.delete_account_warning')}</Text>
          <CommonButton testID="keep_account" onPress={close}>
            {strings('common.cancel')}
          </CommonButton>
          <CommonButton testID="delete_account" buttonTheme={BUTTON_THEME.theme_border} onPress={() => void remove()}>
            {strings('settings.logout')}
          </CommonButton>
        </>
      }
    >
      <Text style={styles.confirm}>{strings('settings.delete_account_confirm')}</Text>
    </OperationPage>
  );
}

const styles = createStyles({
  confirm: { marginTop: 24, fontSize: 15, lineHeight: 22, color: '$commonDarkFont2' },
  warning: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: '$grayDarkFont3' },
});
