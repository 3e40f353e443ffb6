import { strings } from '../services/translations';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { showRootToast } from '../utils/rootToast';
import { saveFile } from './saveFile';

/** Hands a file to the browser's downloads, and tells how that went. */
export async function downloadFile(link: string, name: string, _type?: string) {
  try {
    const response = await fetch(link, { cache: 'no-store' });
    if (!response.ok) throw new Error(`Answered with ${response.status}`);
    saveFile(await response.blob(), fileNameFromAddress(encodeURIComponent(name)));
    showRootToast(strings('common.download_success'));
  } catch {
    showRootToast(strings('common.download_failed'), true);
  }
}
