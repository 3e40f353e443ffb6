import { strings } from '../services/translations';
import type { WeChatAuthorisation } from '../state/accounts/actions';
import { ShownError } from '../utils/shownError';

/** Where a shared card or picture goes: a chat with a friend, or the member's moments. */
type WeChatScene = 2 | 3;

interface WeChatCard {
  title: string;
  description: string;
  link: string;
  thumbnail: string;
}

const refuse = async (): Promise<never> => {
  throw new ShownError(strings('common.not_installed_wechat'));
};

/**
 * WeChat's own kit is not part of this build, which therefore behaves as on a phone without WeChat. A kit put in here
 * keeps these operations; what they fail with is shown to the member when it is a `ShownError`.
 */
export const weChat = {
  isInstalled: async () => false,
  /** Asks the member to sign in with the account of WeChat. */
  authorise: (): Promise<WeChatAuthorisation> => refuse(),
  shareLink: (_card: WeChatCard, _scene: WeChatScene): Promise<void> => refuse(),
  sharePicture: (_base64: string, _scene: WeChatScene): Promise<void> => refuse(),
  openMiniProgram: (_page: string): Promise<void> => refuse(),
};
