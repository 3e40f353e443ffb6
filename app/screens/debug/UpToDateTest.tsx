import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { WebView } from '../../platform/webView';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { DebugPage } from './DebugPage';
import { maskSecret } from './maskSecret';

/** The clinical reference's international site. */
const REFERENCE_SITE = process.env.EXPO_PUBLIC_REFERENCE_SITE;

/** Signs in to the clinical reference with the member's account and shows what its site answers. */
export default function UpToDateTest() {
  const { updUserName, updPassword } = useSelector((state: RootState) => state.users);
  const password = encodeURIComponent(updPassword ?? '');
  const userName = encodeURIComponent(updUserName ?? '');
  const body = `isSubmitting=true&loginText=Log+In&password=${password}&saveUserName=false&userName=${userName}`;
  return (
    <DebugPage>
      <Text numberOfLines={1} style={styles.account}>
        {updUserName} - {maskSecret(updPassword)}
      </Text>
      {REFERENCE_SITE && <WebView source={{ uri: `${REFERENCE_SITE}/login`, method: 'POST', body }} />}
    </DebugPage>
  );
}

const styles = createStyles({
  account: { height: 20, paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
});
