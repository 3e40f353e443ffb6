import { Keyboard, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { PickerOptions } from '../../platform/imagePicker';
import { IMAGE_PICKER_OPTION } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { UploadAction } from '../../state/accounts/userEnums';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { askAndPickPictures } from '../PicturePicker/pickPictures';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { PictureGrid } from './PictureGrid';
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
export function UploadField({ field, sheetTitle, compressOption, maxFiles = 2, ...grid }: Props) {
  useTheme();

  const choose = () => {
    Keyboard.dismiss();
    const options = { ...IMAGE_PICKER_OPTION, ...compressOption };
    const several = { multiple: true, maxFiles: maxFiles - field.pictures.length, ...options };
    ActionSheet.show({
      mainTitle: sheetTitle,
      itemTitles: [strings('common.choose_photo_from_library'), strings('common.take_photo')],
      selectionCallbacks: [
        () => void askAndPickPictures(UploadAction.Album, several, field.add),
        () => void askAndPickPictures(UploadAction.Take_Photo, options, field.add),
      ],
    });
  };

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
    <PictureGrid
      {...grid}
      maxFiles={maxFiles}
      pictures={field.pictures}
      onAdd={choose}
      onDelete={field.remove}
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
