import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import { useLanguage } from '../context/useLanguage';
import { strings } from '../services/translations';
import { Images } from '../theme/images';
import { ThemeColors } from '../theme/palette';
import { createStyles, styleVariable } from '../theme/styleSheet';
import { ImagePreview } from './ImageViewer/ImagePreview';
import { Picture, type PictureProps, type PictureSource } from './Picture/Picture';
import { type PictureChoice, usePictureChoice } from './PicturePicker/usePictureChoice';
import { PressableOpacity } from './Pressable/PressableOpacity';
import { useHandle } from '../utils/useHandle';

/** A picture that was picked, or the address of one. */
type GridPicture = { path: string } | string;

export interface UpdatePreviewPicsHandle {
  choosePic(): void;
  takePhoto(): void;
}

interface Props<Entry extends GridPicture> extends PictureChoice {
  imagesSource: readonly Entry[];
  editable?: boolean;
  /** Says above the grid what certificates are good for. */
  showNote?: boolean;
  /** Also tells the picture's place in the grid, as `index`. */
  deleteCertificate?: (picture: Entry) => void;
  /** Lies over a picture's tile. */
  renderOver?: (picture: Entry) => ReactNode;
  /** A press on the add tile. As a rule it offers `choosePic` and `takePhoto`. */
  onPress?: () => void;
  /** Nothing of the pictures stays in the phone's cache. */
  isPrivate?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The side of the tiles. */
  imageWidth?: number;
  itemStyle?: StyleProp<ViewStyle>;
  deleteStyle?: StyleProp<ViewStyle>;
  deleteIconStyle?: PictureProps['style'];
  iconStyle?: PictureProps['style'];
  deleteIcon?: PictureSource;
  uploadIcon?: PictureSource;
  /** Accepted from older callers; the add tile has no text. */
  uploadBtnText?: string;
  ref?: Ref<UpdatePreviewPicsHandle>;
}

const sourceOf = (picture: GridPicture) => (typeof picture === 'string' ? picture : picture.path);

/** A grid of pictures that belong to its owner, with a tile to add one. */
export function UpdatePreviewPics<Entry extends GridPicture>(props: Props<Entry>) {
  const { imagesSource, maxFiles = 2, editable = true, showNote = true } = props;
  const { onPress, deleteCertificate, imageWidth, ref } = props;
  const { deleteIcon = Images.common.delete, uploadIcon = Images.feed.add_post } = props;
  const [previewed, setPreviewed] = useState('');
  const [visible, setVisible] = useState(false);
  const cachePolicy = props.isPrivate ? 'none' : undefined;
  useTheme();
  useLanguage();

  const { choosePic, takePhoto } = usePictureChoice(props);
  useHandle(ref, () => ({ choosePic, takePhoto }));

  const tileStyle = [styles.tile, imageWidth ? { width: imageWidth, height: imageWidth } : undefined, props.itemStyle];
  const hasRoom = imagesSource.length < maxFiles;
  return (
    <View style={props.style}>
      {showNote && <Text style={styles.note}>{strings('userInfo.upload_certificate_note')}</Text>}
      <View style={styles.grid}>
        {imagesSource.map((picture, index) => (
          <View key={sourceOf(picture)} style={tileStyle}>
            <PressableOpacity
              accessibilityLabel={`${strings('common.picture')} ${index + 1}`}
              style={styles.filling}
              onPress={() => {
                setPreviewed(sourceOf(picture));
                setVisible(true);
              }}
            >
              <Picture source={sourceOf(picture)} cachePolicy={cachePolicy} contentFit="cover" style={styles.filling} />
              {!editable && <Text style={styles.view}>{strings('common.view')}</Text>}
            </PressableOpacity>
            {props.renderOver?.(picture)}
            {editable && (
              <PressableOpacity
                accessibilityLabel={strings('common.del')}
                hitSlop={10}
                style={[styles.delete, props.deleteStyle]}
                onPress={() =>
                  deleteCertificate?.(typeof picture === 'string' ? picture : Object.assign({}, picture, { index }))
                }
              >
                <Picture source={deleteIcon} style={[styles.deleteIcon, props.deleteIconStyle]} />
              </PressableOpacity>
            )}
          </View>
        ))}
        {(!imagesSource.length || (editable && hasRoom)) && (
          <PressableOpacity
            testID="add_picture"
            accessibilityLabel={strings('common.add')}
            disabled={!editable}
            style={[tileStyle, styles.add]}
            onPress={onPress}
          >
            <Picture
              source={uploadIcon}
              tintColor={styleVariable('$themeDarkFont3')}
              style={[styles.addIcon, props.iconStyle]}
            />
          </PressableOpacity>
        )}
      </View>
      <ImagePreview source={previewed} cachePolicy={cachePolicy} visible={visible} close={() => setVisible(false)} />
    </View>
  );
}

const styles = createStyles({
  note: { marginBottom: 30, color: '$c2DarkFont3' },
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
