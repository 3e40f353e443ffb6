import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EachNav } from '../../components/Control/EachNav';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

export default function AccountSetting() {
  useTheme();
  useLanguage();
  const username = useSelector((state: RootState) => state.users.username);
  const uptodateEnabled = useSelector((state: RootState) => state.auth.uptodateEnabled);
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('settings.account_setting')} />
      <ScrollView contentContainerStyle={styles.content}>
        <EachNav testID="account_name" value={username}>
          {strings('settings.account')}
        </EachNav>
        <EachNav route={session.isDemoEnv ? 'resetPasswordV2' : 'resetPasswordValidate'}>
          {strings('settings.reset_password')}
        </EachNav>
        <EachNav route="accountOperation">{strings('settings.delete_account')}</EachNav>
        {uptodateEnabled && (
          <EachNav testID="reset_reference" route="accountOperation" param={{ type: 'uptodate' }}>
            {strings('settings.reset_utd_cookie')}
          </EachNav>
        )}
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingTop: '$grid' },
});
