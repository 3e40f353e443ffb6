import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { ThemeSwitch } from '../../../components/button/ThemeSwitch';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import type { RootState } from '../../../state/rootReducer';
import { setUTDManualSetting } from '../../../state/settings/actions';
import { getUpToDataCookies } from '../../../state/uptodate/actions';
import { HAS_MANUAL_LOGIN } from '../../../state/uptodate/utdConstants';
import { createStyles } from '../../../theme/styleSheet';
import { OperationPage } from './OperationPage';

/** Signs in to the clinical reference anew. */
export function ResetReference() {
  const dispatch = useDispatch();
  const stored = useSelector((state: RootState) => state.storage.updManualEnable);
  // The sign-in help can change the setting while this page is open.
  const [isManual, setManual] = useState(stored);
  const isOffered = isManual || HAS_MANUAL_LOGIN;
  const flip = (enabled: boolean) => {
    setManual(enabled);
    dispatch(setUTDManualSetting(enabled));
  };
  const reset = () => {
    dispatch(isManual === stored ? getUpToDataCookies(true) : setUTDManualSetting(isManual));
    analytics.onEvent('num_utd_reset_login');
  };
  return (
    <OperationPage
      title={strings('settings.reset_utd_cookie')}
      lead={strings('settings.reset_account_tip')}
      points={strings('settings.reset_account_steps', { name: 'UpToDate' })}
      footer={
        <CommonButton testID="reset_reference_login" onPress={reset}>
          {strings('settings.reset_utd_cookie')}
        </CommonButton>
      }
    >
      {isOffered && (
        <View style={styles.row}>
          <Text style={styles.label}>{strings('settings.utd_manual')}</Text>
          <ThemeSwitch accessibilityLabel={strings('settings.utd_manual')} value={isManual} onValueChange={flip} />
        </View>
      )}
    </OperationPage>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: 24 },
  label: { flex: 1, marginRight: 12, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
});
