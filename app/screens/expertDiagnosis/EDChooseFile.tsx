/*
 * Gathers the records for the consultation, from the photo library, the camera or the file picker.
 * Whatever was picked goes to the upload function of useRecordUploads, and finished records are
 * read from Files in the edChoose state. Uploads still under way are held apart from these and
 * drawn below them. The step can be left as soon as one record is finished, and the last page
 * refuses to send while others are outstanding.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { Picture } from '../../components/Picture/Picture';
import { askAndPickPictures, type PictureAction } from '../../components/PicturePicker/pickPictures';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { goBack, openScene } from '../../navigations/navigation';
import { TapShield } from '../../navigations/TapShield';
import { pickDocuments } from '../../platform/documentPicker';
import { IMAGE_PICKER_OPTION } from '../../services/constants/uploads';
import { strings } from '../../services/translations';
import { UploadAction } from '../../state/accounts/userEnums';
import { updateFiles } from '../../state/edChoose/actions';
import { without } from '../../state/edChoose/bookingRules';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { NothingChosen, RecordRow } from './bookingParts';
import { headingStyles } from './headingStyles';
import { CloseButton, RecordUploads } from './RecordUploads';
import { StepButton, StepPage } from './StepPage';
import { useRecordUploads } from './useRecordUploads';

/**
 * MIME types offered to the file picker: Word, Excel and PowerPoint in their older and newer
 * formats, PDF, and images of all kinds. A picture can therefore be added as a file as well as
 * from the library.
 */
const DOCUMENTS = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/pdf',
  'image/*',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
];

/** The records that the experts will read. The confirmation opens this step once more, with `isEdit`. */
export default function EDChooseFile({ isEdit }: { isEdit?: boolean }) {
  const dispatch = useDispatch();
  const Files = useSelector(({ edChoose }: RootState) => edChoose.Files);
  // The same hook is used on the confirmation page, which looks at the uploads to decide whether
  // the booking may be sent.
  const { uploads, upload } = useRecordUploads();

  // The upload is handed over as the callback for the picked pictures, so pictures and documents
  // take the same way from here on.
  const pickPicture = (action: PictureAction) => askAndPickPictures(action, IMAGE_PICKER_OPTION, upload);
  // As the second argument of then, showError hears of a failed picking only. A failure inside
  // upload does not come to it.
  const pickDocument = () => pickDocuments(DOCUMENTS).then(upload, showError);
  // Titles and callbacks are matched by position, so a new entry has to be put at the same place
  // in both lists. The callbacks start the picking and do not wait for it, hence the void.
  const chooseFileAction = () =>
    ActionSheet.show({
      itemTitles: [strings('common.choose_photo_from_library'), strings('common.take_photo'), '选择文件'],
      selectionCallbacks: [
        () => void pickPicture(UploadAction.Album),
        () => void pickPicture(UploadAction.Take_Photo),
        () => void pickDocument(),
      ],
    });
  // Takes the record out of the booking only; no request is sent from here. The place is the one
  // from the render in which the row was drawn.
  const removeFileAction = (place: number) => dispatch(updateFiles(without(Files, place)));

  // The hint that nothing is there needs both lists empty, or it would stand above a first upload
  // that is still running. Rows are keyed by FileName, which has to be unique within the booking;
  // OriginalName is a separate field. The shield is keyed by the number of records, so each added
  // or removed one mounts a new shield.
  return (
    <StepPage
      title="上传会诊资料"
      step={4}
      buttons={
        <StepButton
          testID="ed_next_file"
          text="下一步"
          active={Files.length > 0}
          onPress={() => (isEdit ? goBack() : openScene('edChooseIssue'))}
        />
      }
    >
      <Text style={headingStyles.heading}>上传病例和患者资料</Text>
      {!Files.length && !uploads.length && <NothingChosen text="暂无上传资料" />}
      <View style={styles.records}>
        {Files.map((file, place) => (
          <RecordRow key={file.FileName} file={file}>
            <CloseButton testID={`ed_remove_file_${place}`} onPress={() => removeFileAction(place)} />
          </RecordRow>
        ))}
        <RecordUploads />
        {/* The row below a removed record comes under the finger. */}
        <TapShield key={Files.length} />
      </View>
      <PressableOpacity testID="ed_add_file" opacity={0.6} style={styles.box} onPress={chooseFileAction}>
        <Picture source={Images.chronicPain.edc_file_upload} style={styles.boxIcon} />
        <View>
          <Text style={styles.boxText}>上传病例文件</Text>
          <Text style={styles.caption}>文件大小不超过20MB</Text>
        </View>
      </PressableOpacity>
    </StepPage>
  );
}

/**
 * The gap belongs to the container, so finished records and running uploads are spaced alike
 * without margins of their own.
 */
const styles = createStyles({
  records: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    minHeight: 96,
    marginTop: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: '$iconColor',
  },
  boxIcon: { width: 44, height: 44 },
  boxText: { fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  caption: { marginTop: 2, fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
