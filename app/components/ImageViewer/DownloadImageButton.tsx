import { savePicture } from '../../platform/photoLibrary';
import { ifIphoneX, IsAndroid } from '../../platform/screen';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { createStyles } from '../../theme/styleSheet';
import { showError, showRootToast } from '../../utils/rootToast';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

async function download(imageUrl: string) {
  try {
    if (await savePicture(imageUrl)) showRootToast(strings('message.download_img_success'));
  } catch (error) {
    showError(error);
  }
}

/** Saves a picture to the phone's photos. It stands at the bottom right of what shows the picture. */
export const DownloadImageButton = ({ imageUrl }: { imageUrl: string }) => (
  <PressableOpacity
    testID="download_image"
    accessibilityLabel={strings('common.save')}
    style={styles.button}
    onPress={() => download(imageUrl)}
  >
    <Picture source={Pictures.downloadImage} style={styles.icon} />
  </PressableOpacity>
);

const styles = createStyles({
  button: {
    position: 'absolute',
    right: 0,
    bottom: IsAndroid() ? 0 : ifIphoneX(64, 20),
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
  },
  icon: { width: 30, height: 30 },
});
