import { ifIphoneX } from '../../platform/screen';
import { getLanguage } from '../../services/translations';
import { Images } from '../../theme/images';
import { ScreenMetrics } from '../../theme/metrics';
import { showRootToast } from '../../utils/rootToast';

/** The height of what opens below the field of a chat, and that of the field's bar. */
export const PANEL_HEIGHT = ifIphoneX(260, 250);
export const INPUT_BAR_HEIGHT = 55;

const GAP = 20;

/** Says above an open panel what is wrong with a voice message. */
export function showAudioWarning(text: string) {
  const { height } = ScreenMetrics.screen;
  showRootToast(text, false, {
    iconSource: Images.chat.audio_warning,
    width: getLanguage() === 'zh' ? 194 : 280,
    position: Math.min(height / 2, height - PANEL_HEIGHT - INPUT_BAR_HEIGHT) - GAP,
  });
}
