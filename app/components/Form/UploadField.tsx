import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { PickedPicture, PickerOptions } from '../../platform/imagePicker';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { usePictureChoice } from '../PicturePicker/usePictureChoice';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UpdatePreviewPics } from '../UpdatePreviewPics';
import type { FieldPicture, usePictureField } from './usePictureField';

interface Props {
  field: Pick<ReturnType<typeof usePictureField>, 'pictures' | 'progress' | 'add' | 'remove' | 'store'>;
  maxFiles?: number;
  editable?: boolean;
  /** Stands above the choice between album and camera. */
  sheetTitle?: string;
  compressOption?: PickerOptions;
  /** For papers that nobody else may find on the phone. */
  isPrivate?: boolean;
  /** The side of the tiles. */
  imageWidth?: number;
}

/** Pictures of a form: picked, looked at, taken away, and followed while they are sent. */
export function UploadField({ field, sheetTitle, ...grid }: Props) {
  useTheme();
  const choice = {
    ...grid,
    imagesSource: field.pictures,
    updateCertificate: (_form: FormData, pictures: PickedPicture[]) => field.add(pictures),
  };
  const { offer } = usePictureChoice(choice);

  const state = (picture: FieldPicture) => {
    const progress = field.progress[picture.name];
    if (progress === undefined || progress === 1) return null;
    if (progress === 'failed') {
      return (
        <PressableOpacity style={styles.cover} onPress={() => void field.store(picture)?.catch(showError)}>
          <Text style={styles.text}>{strings('common.retry')}</Text>
        </PressableOpacity>
      );
    }
    return (
      <View style={styles.cover}>
        <Text style={styles.text}>{`${Math.round(progress * 100)}%`}</Text>
      </View>
    );
  };

  return (
    <UpdatePreviewPics
      {...choice}
      showNote={false}
      deleteCertificate={field.remove}
      onPress={() => offer(sheetTitle)}
      renderOver={state}
    />
  );
}

const styles = createStyles({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { fontSize: 14, fontWeight: '500', color: ThemeColors.white },
});
