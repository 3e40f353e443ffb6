import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import type { SceneryFile } from '../../state/group/groupDetail';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  file: SceneryFile;
  isVideo?: boolean;
  /** The pictures among which this one opens. */
  mediaList?: readonly { url: string }[];
  /** In place of a share of the window's width. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const pictureUrl = ({ Filename }: SceneryFile) => `${config.staticGroupDetailImageUrl}${Filename}`;
export const toMediaList = (files: readonly SceneryFile[] = []) => files.map((file) => ({ url: pictureUrl(file) }));

/** The film as it looks after seven seconds. */
const stillUrl = ({ Filename }: SceneryFile, width: number, height: number) =>
  `${config.staticGroupDetailVideoUrl}${Filename}?x-oss-process=video/snapshot,t_7000,f_png,w_${width},h_${height},m_fast`;

/** A picture or film of an institution. A tap shows it in full. */
export function SceneryTile({ file, isVideo, mediaList = [], style, ...size }: Props) {
  useTheme();
  const window = useWindowDimensions();
  const usualWidth = Math.floor(((isVideo ? 164 : 106) * window.width) / 375);
  const usualHeight = isVideo ? Math.floor((91 * usualWidth) / 164) : usualWidth;
  if (!file.Filename) return null;

  const open = () => {
    if (isVideo) openScene('lookSceneryVideo', { item: file });
    else {
      const initialIndex = Math.max(
        0,
        mediaList.findIndex(({ url }) => url.split('/').at(-1) === file.Filename),
      );
      openScene('photo', { mediaList, initialIndex });
    }
  };
  return (
    <PressableOpacity
      testID={isVideo ? 'scenery_video' : 'scenery_picture'}
      accessibilityRole="button"
      accessibilityLabel={isVideo ? strings('group.scenery_video') : strings('group.scenery_picture')}
      style={[styles.tile, { width: size.width ?? usualWidth, height: size.height ?? usualHeight }, style]}
      onPress={open}
    >
      <Picture
        source={isVideo ? stillUrl(file, usualWidth, usualHeight) : pictureUrl(file)}
        contentFit="cover"
        style={styles.picture}
      />
      {isVideo && (
        <View style={styles.shade}>
          <Picture source={Images.group.playButton} style={styles.play} />
        </View>
      )}
    </PressableOpacity>
  );
}

const styles = createStyles({
  tile: { borderRadius: 4, overflow: 'hidden', backgroundColor: '$backgroundSecondColor' },
  picture: { width: '100%', height: '100%' },
  shade: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  play: { width: 24, height: 24 },
});
