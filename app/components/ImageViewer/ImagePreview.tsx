import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { WrapperModal } from '../Modal/WrapperModal';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { DownloadImageButton } from './DownloadImageButton';

interface Props extends Pick<PictureProps, 'cachePolicy' | 'tintColor'> {
  source: PictureSource;
  visible: boolean;
  close: () => void;
  imageStyle?: PictureProps['style'];
  overlayStyle?: StyleProp<ViewStyle>;
  /** Offers to save the picture at `url`. */
  showDownload?: boolean;
  url?: string;
}

/** Shows one picture over the whole window until it is tapped. */
export const ImagePreview = ({ visible, close, imageStyle, overlayStyle, showDownload, url, ...picture }: Props) => (
  <WrapperModal transparent visible={visible} animationType="fade" onRequestClose={close}>
    <View style={[styles.ground, overlayStyle]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings('common.close')}
        style={styles.picture}
        onPress={close}
      >
        <Picture {...picture} style={[styles.picture, imageStyle]} />
      </Pressable>
      {showDownload && url && <DownloadImageButton imageUrl={url} />}
    </View>
  </WrapperModal>
);

const styles = createStyles({
  ground: { flex: 1, paddingTop: 20, backgroundColor: ThemeColors.black000 },
  picture: { flex: 1 },
});
