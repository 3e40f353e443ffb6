import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { ImagePreview } from '../ImageViewer/ImagePreview';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props<Entry> {
  pictures: readonly Entry[];
  maxFiles?: number;
  editable?: boolean;
  onAdd: () => void;
  onDelete: (picture: Entry) => void;
  /** Lies over a picture's tile. */
  renderOver?: (picture: Entry) => ReactNode;
  /** Nothing of the pictures stays in the phone's cache. */
  isPrivate?: boolean;
  /** The side of the tiles. */
  imageWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A grid of pictures that belong to its owner, with a tile to add one. */
export function PictureGrid<Entry extends { path: string }>(props: Props<Entry>) {
  const { pictures, maxFiles = 2, editable = true, imageWidth } = props;
  const [previewed, setPreviewed] = useState('');
  const [visible, setVisible] = useState(false);
  const cachePolicy = props.isPrivate ? 'none' : undefined;
  useTheme();
  useLanguage();

  const tileStyle = [styles.tile, imageWidth ? { width: imageWidth, height: imageWidth } : undefined];
  return (
    <View style={[styles.grid, props.style]}>
      {pictures.map((picture, index) => (
        <View key={picture.path} style={tileStyle}>
          <PressableOpacity
            accessibilityLabel={`${strings('common.picture')} ${index + 1}`}
            style={styles.filling}
            onPress={() => {
              setPreviewed(picture.path);
              setVisible(true);
            }}
          >
            <Picture source={picture.path} cachePolicy={cachePolicy} contentFit="cover" style={styles.filling} />
            {!editable && <Text style={styles.view}>{strings('common.view')}</Text>}
          </PressableOpacity>
          {props.renderOver?.(picture)}
          {editable && (
            <PressableOpacity
              accessibilityLabel={strings('common.del')}
              hitSlop={10}
              style={styles.delete}
              onPress={() => props.onDelete(picture)}
            >
              <Picture source={Images.common.delete} style={styles.deleteIcon} />
            </PressableOpacity>
          )}
        </View>
      ))}
      {(!pictures.length || (editable && pictures.length < maxFiles)) && (
        <PressableOpacity
          testID="add_picture"
          accessibilityLabel={strings('common.add')}
          disabled={!editable}
          style={[tileStyle, styles.add]}
          onPress={props.onAdd}
        >
          <Picture source={Images.feed.add_post} tintColor={styleVariable('$themeDarkFont3')} style={styles.addIcon} />
        </PressableOpacity>
      )}
      <ImagePreview source={previewed} cachePolicy={cachePolicy} visible={visible} close={() => setVisible(false)} />
    </View>
  );
}

const styles = createStyles({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: 105, height: 105, marginRight: 5, marginBottom: 5, borderRadius: 4 },
  filling: { width: '100%', height: '100%', borderRadius: 4, overflow: 'hidden' },
  view: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: 'rgba(51, 51, 51, 0.6)',
  },
  delete: { position: 'absolute', top: -10, right: -8, width: 24, height: 24 },
  deleteIcon: { width: 24, height: 24 },
  add: { alignItems: 'center', justifyContent: 'center', backgroundColor: '$uploadBtnBack' },
  addIcon: { width: 32, height: 32 },
});
