import { Keyboard } from 'react-native';
import type { PickedPicture, PickerOptions } from '../../platform/imagePicker';
import { IMAGE_PICKER_OPTION } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { UploadAction } from '../../state/accounts/userEnums';
import { getFormImgsData } from '../../utils/forms';
import { useNewest } from '../../utils/useNewest';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { askAndPickPictures } from './pickPictures';

export interface PictureChoice {
  /** The pictures that are there already. */
  imagesSource: readonly unknown[];
  maxFiles?: number;
  /** Gets what was picked, also as a form to upload. */
  updateCertificate?: (form: FormData, pictures: PickedPicture[]) => void;
  /** Lies over the options of the picker. */
  compressOption?: PickerOptions;
  /** Leaves pictures from the album as they are. */
  isDisabledCompress?: boolean;
}

/** Adds pictures to those that are there: as many from the album as there is room for, or one by the camera. */
export function usePictureChoice(choice: PictureChoice) {
  const newest = useNewest(choice);
  const handOver = async (pictures: PickedPicture[]) => {
    const form = await getFormImgsData(pictures);
    newest.current.updateCertificate?.(form, pictures);
  };
  const choosePic = () => {
    const { imagesSource, maxFiles = 2, compressOption, isDisabledCompress } = newest.current;
    const options: PickerOptions = {
      multiple: true,
      maxFiles: maxFiles - imagesSource.length,
      ...IMAGE_PICKER_OPTION,
      ...compressOption,
    };
    if (isDisabledCompress) delete options.compressImageQuality;
    void askAndPickPictures(UploadAction.Album, options, handOver);
  };
  const takePhoto = () => {
    const options = { ...IMAGE_PICKER_OPTION, ...newest.current.compressOption };
    void askAndPickPictures(UploadAction.Take_Photo, options, handOver);
  };
  return {
    choosePic,
    takePhoto,
    /** Lets the member choose one of the ways. */
    offer(mainTitle?: string) {
      Keyboard.dismiss();
      ActionSheet.show({
        mainTitle,
        itemTitles: [strings('common.choose_photo_from_library'), strings('common.take_photo')],
        selectionCallbacks: [choosePic, takePhoto],
      });
    },
  };
}
