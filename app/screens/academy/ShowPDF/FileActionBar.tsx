/*
 * Offers two ways to take a private file along: its address on the clipboard, or a download. Both
 * go through withLink, which first requests an address and then passes it to the action. The
 * address is requested anew on each press and not kept, so an expired one is not handed out.
 */
import { setStringAsync } from 'expo-clipboard';
import { Text, View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { downloadFile } from '../../../platform/downloadFile';
import { getSafeAreaInset } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { OSS_TYPE } from '../../../services/constants/uploads';
import { strings } from '../../../services/translations';
import { getPrivateUrl } from '../../../services/uploads/privateUrl';
import { createStyles } from '../../../theme/styleSheet';
import { showError, showRootToast } from '../../../utils/rootToast';

interface Props {
  folderId?: string;
  /**
   * Used for the download only; the address is built from the folder and the file name.
   */
  fileExt: string;
  fileName: string;
}

/** Copies a private file's address, which holds for an hour, or downloads the file. */
export function FileActionBar({ folderId = '', fileExt, fileName }: Props) {
  // Takes the action as a function, so that a missing address is dealt with in one place.
  const withLink = async (use: (link: string) => Promise<void>) => {
    const link = await getPrivateUrl(OSS_TYPE.MedicalRecord, folderId, `medRecords/${fileName}`);
    // Without an address the member is told so and the action does not run.
    if (!link) {
      showRootToast(strings('common.fetchError'), true);
      return;
    }
    // Failures of copying or downloading end up here as a message, so the actions need no handling
    // of their own.
    await use(link).catch(showError);
  };
  const copy = () => {
    analytics.onEvent('num_copy_fileurl');
    void withLink(async (link) => {
      // The confirmation waits for the clipboard; if that rejects, only the error is shown.
      await setStringAsync(link);
      showRootToast(strings('common.copied'));
    });
  };
  const download = () => {
    analytics.onEvent('num_download_file');
    void withLink((link) => downloadFile(link, fileName, fileExt));
  };

  return (
    <View style={styles.bar}>
      <Text style={styles.text}>{strings('common.copy_url_desc')}</Text>
      <View style={styles.buttons}>
        <CommonButton testID="copy_file_url" buttonTheme={BUTTON_THEME.default} onPress={copy}>
          {strings('common.copy_url')}
        </CommonButton>
        <CommonButton testID="download_file" onPress={download}>
          {strings('common.download')}
        </CommonButton>
      </View>
    </View>
  );
}

const styles = createStyles({
  bar: { paddingBottom: getSafeAreaInset().bottom, backgroundColor: '$backgroundThirdColor' },
  text: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: '$commonDarkFont',
    backgroundColor: '$EBFAFDAndDarkFifth',
  },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
});
