import ReactNativeBlobUtil from 'react-native-blob-util';
import { strings } from '../services/translations';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { showRootToast } from '../utils/rootToast';
import { requestAndroidStoragePermission } from './androidPermissions';
import { IsAndroid } from './screen';

const contentTypes: Record<string, string | undefined> = {
  png: 'image/*',
  jpg: 'image/*',
  jpeg: 'image/*',
  pdf: 'application/pdf',
  zip: 'application/zip',
};

/** Keeps a file where the member finds it, and tells how that went. */
export async function downloadFile(link: string, name: string, type = '') {
  const { LegacyDownloadDir, DocumentDir } = ReactNativeBlobUtil.fs.dirs;
  // The name comes from whoever has sent the file.
  const path = `${IsAndroid() ? LegacyDownloadDir : DocumentDir}/${fileNameFromAddress(encodeURIComponent(name))}`;
  if (IsAndroid() && !(await requestAndroidStoragePermission())) {
    showRootToast(strings('common.permission_no_granted'), true);
    return;
  }
  const request = ReactNativeBlobUtil.config(
    IsAndroid()
      ? {
          fileCache: true,
          addAndroidDownloads: { useDownloadManager: true, notification: true, path, mime: contentTypes[type] },
        }
      : { fileCache: true, path, indicator: true },
  );
  try {
    const reply = await request.fetch('GET', link);
    // Android's download manager says nothing of the status: it fails by itself.
    if (!IsAndroid() && reply.info().status !== 200) {
      reply.flush();
      throw new Error(`Answered with ${reply.info().status}`);
    }
  } catch {
    showRootToast(strings('common.download_failed'), true);
    return;
  }
  showRootToast(strings('common.download_success'));
  if (!IsAndroid()) ReactNativeBlobUtil.ios.previewDocument(path);
}
