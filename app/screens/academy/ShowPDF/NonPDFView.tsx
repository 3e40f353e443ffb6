/*
 * Shows a picture and a sentence in which the account name can be pressed to copy it. The sentence
 * is put together from four translated pieces, with the account as a nested Text so that it flows
 * along with the rest.
 */
import { setStringAsync } from 'expo-clipboard';
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { strings } from '../../../services/translations';
import { patientCare } from '../../../theme/images/practice';
import { createStyles } from '../../../theme/styleSheet';
import { showError, showRootToast } from '../../../utils/rootToast';

/** Shown for a file that cannot be displayed. It names the account to ask for the file. */
export function NonPDFView() {
  // The same string is displayed and copied, so the two cannot differ.
  const account = strings('common.non_pdf_desc2');
  // As second argument of then, showError receives a rejection by the clipboard, and the
  // confirmation is skipped.
  const copy = () => setStringAsync(account).then(() => showRootToast(strings('common.copied')), showError);
  return (
    <View style={styles.container}>
      <Picture source={patientCare.icon_unpreview_file} style={styles.picture} />
      <Text style={styles.text}>
        {strings('common.non_pdf_txt')}
        {strings('common.non_pdf_desc1')}
        <Text selectable accessibilityRole="button" testID="copy_assistant" style={styles.account} onPress={copy}>
          {account}
        </Text>
        {strings('common.non_pdf_desc3')}
      </Text>
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, alignItems: 'center', paddingTop: 120, paddingHorizontal: 32 },
  picture: { width: 80, height: 80, marginBottom: 24 },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: '$commonDarkFont' },
  account: { color: '$themeColor' },
});
