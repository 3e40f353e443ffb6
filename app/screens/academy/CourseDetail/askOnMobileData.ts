import { Platform } from 'react-native';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { NET_WORK } from '../../../services/constants/platform';
import { session } from '../../../services/session';
import { strings } from '../../../services/translations';

/** Most browsers do not tell what their connection is. */
const FREE: string[] = [NET_WORK.Wifi, 'ethernet', ...(Platform.OS === 'web' ? ['other'] : [])];

/** A film may cost money where the connection is not known to be free: the member decides. */
export function askOnMobileData(play: () => void) {
  if (FREE.includes(session.user.connType)) return play();
  ShowConfirmDialog.show({
    message: strings('academy.wifi_msg'),
    buttonRightName: strings('academy.play'),
    onRightPress: play,
  });
}
