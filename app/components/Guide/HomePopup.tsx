import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { openSpot } from '../../navigations/openSpot';
import { analytics } from '../../services/analytics';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { bannerPicture } from '../Banner/bannerPicture';
import { MaskedModal } from '../Modal/MaskedModal';
import { popUpStyles } from '../Overlay/popUpStyles';
import type { PopUpProps } from '../Overlay/showPopUp';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

/** What the server lets greet the member, and what a tap on it opens. */
export type PopupEvent = Partial<SpotEvent>;

const PICTURE_SHAPE = 305 / 406;
const SIDE_SPACE = 70;
/** Room for the close button and the phone's own bars. */
const SPACE_ABOVE_AND_BELOW = 200;

/** The promotional picture over the home feed. Only its own buttons close it. */
export function HomePopup({ modalVisible = false, data = {}, handleClose }: PopUpProps & { data?: PopupEvent }) {
  const [isOpen, setOpen] = useState(modalVisible);
  const [language] = useState(getLanguage);
  const window = useWindowDimensions();
  const width = Math.min(window.width - SIDE_SPACE, (window.height - SPACE_ABOVE_AND_BELOW) * PICTURE_SHAPE);

  const close = () => {
    handleClose?.();
    setOpen(false);
  };
  const openRoute = () => {
    openSpot(data, language);
    analytics.onWrapperAttrEvent('num_home_popup', data.Title?.zh);
    close();
  };
  const dismiss = () => {
    close();
    analytics.onWrapperAttrEvent('num_close_home_popup', data.Title?.zh);
  };

  return (
    <MaskedModal
      visible={isOpen}
      animationType="fade"
      label={inEitherLanguage(data.TagName, language)}
      style={popUpStyles.mask}
    >
      <PressableOpacity
        testID="open_home_popup"
        opacity={0.9}
        accessibilityLabel={inEitherLanguage(data.TagName, language)}
        onPress={openRoute}
      >
        <Picture
          source={bannerPicture(data, language)}
          contentFit="cover"
          style={[styles.picture, { width, height: width / PICTURE_SHAPE }]}
        />
      </PressableOpacity>
      <PressableOpacity
        testID="home_popup_close"
        accessibilityLabel={strings('common.close')}
        style={styles.close}
        onPress={dismiss}
      >
        <Picture source={Images.common.home_popup_close} style={styles.closeIcon} />
      </PressableOpacity>
    </MaskedModal>
  );
}

const styles = createStyles({
  picture: { borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  close: { marginTop: 14, padding: 6 },
  closeIcon: { width: 32, height: 32 },
});
