import { View } from 'react-native';
import { MultipleImageViewer } from '../../components/ImageViewer/MultipleImageViewer';
import { popScene } from '../../navigations/navigation';
import { getSafeAreaInset } from '../../platform/screen';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

export interface PhotoBrowserParams {
  mediaList: readonly { url: string }[];
  initialIndex?: number;
}

/** Pictures over the whole screen, until one is tapped. */
export default function PhotoBrowserScene({ mediaList, initialIndex = 0 }: PhotoBrowserParams) {
  return (
    <View style={styles.screen}>
      <MultipleImageViewer imageUrls={mediaList} initialIndex={initialIndex} onPress={() => popScene()} />
    </View>
  );
}

const { top, bottom } = getSafeAreaInset();
const styles = createStyles({
  screen: { flex: 1, paddingTop: top, paddingBottom: bottom, backgroundColor: ThemeColors.black000 },
});
