import { strings } from '../../services/translations';
import { askYesOrNo } from './askYesOrNo';

/**
 * For a text that patients read. Somebody may have saved a newer one since the page was opened, in another window or on
 * another device. The member then sees that one, and decides.
 */
export const mayReplace = async (newest = '', shown = '', written: string) =>
  ['', shown, written].includes(newest) || Boolean(await askYesOrNo(strings('common.replace_newer', { text: newest })));
