/*
 * Lists a patient's medical record files and opens the one that is tapped. PatientPages asks for
 * rows through the read function given here, which reshapes a page of the API into rows and a
 * total, and each row becomes a card. A tap hands the record to the opening handler, which first
 * obtains an address for the file and then returns the step that shows it: pictures go to the
 * image viewer, everything else to the PDF scene.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PatientMedRecord } from '../../../state/patientCare/patientRecords';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';
import { ShownError } from '../../../utils/shownError';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { useOpening } from '../../../components/Control/useOpening';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { addressOf, folderOf, isPictureFile } from './medicalRecordFiles';
import { PatientPages } from './PatientPages';
import { recordStyles } from './recordStyles';

const { icon_file, icon_no_med_record } = Images.patientCare;
const keyOf = ({ kqvId }: PatientMedRecord) => kqvId;

function MedicalRecordCard({ item, onPress }: { item: PatientMedRecord; onPress: (record: PatientMedRecord) => void }) {
  useTheme();
  const language = useLanguage();
  // A file uploaded by the patient is titled from its Type, so 'jpg' gives 病历资料.jpg; without the
  // default, a missing Type would be printed as undefined.
  const { Type = '', Title, UploadedBy, PreviewImage, CreatedDate } = item;
  // Both conditions count: a picture without a preview gets the file icon, and so does another
  // kind of file that has one. The same flag picks the fit, so a preview fills its square while
  // the icon is shown whole.
  const isPicture = isPictureFile(item) && Boolean(PreviewImage);
  return (
    <PressableOpacity
      testID={`med_record_${item.kqvId}`}
      style={[recordStyles.card, styles.row]}
      onPress={() => onPress(item)}
    >
      <Picture
        source={isPicture ? PreviewImage : icon_file}
        contentFit={isPicture ? 'cover' : 'contain'}
        style={styles.preview}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={recordStyles.title}>
          {UploadedBy === 'Patient' ? `病历资料.${Type}` : inEitherLanguage(Title, language)}
        </Text>
        <Text style={recordStyles.time}>
          {`${strings('patient.update_time')}: ${formatTime(CreatedDate, 'yyyy-MM-dd hh:mm')}`}
        </Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * The scene props are optional and go on to PatientPages together with patientId. Only userId is
 * held back, for finding the address and the folder of a file.
 */
interface Props extends Partial<CollapseScene> {
  patientId: string;
  /** The patient's own account. */
  userId?: string;
}

/** The files of a patient's medical records. They are private, and each is opened by an address of its own. */
export function MedicalRecords({ userId, ...props }: Props) {
  const scene = useScene();
  const open = useOpening(async (record: PatientMedRecord) => {
    const { FileName = '', Type, Size } = record;
    // Asked for at each tap, since the rows carry no address that could be opened directly.
    const address = await addressOf(record, userId);
    if (!address) throw new ShownError(strings('common.fetchError'));
    return () => {
      // PreviewImage plays no part here, unlike on the card: a picture without a preview has the
      // file icon in the list but still opens in the image viewer.
      if (isPictureFile(record)) scene.open('imageViewPage', { imageUrl: address });
      else {
        scene.open('showPDF', {
          url: address,
          title: FileName,
          pdf: FileName,
          additionButton: true,
          fileExt: Type,
          folderId: folderOf(record, userId),
          size: Size,
        });
      }
      analytics.onWrapperAttrEvent('tap_med_record', FileName);
    };
  });
  return (
    <PatientPages
      {...props}
      read={async (query) => {
        const page = await api.getPatientMedRecords(query);
        return { rows: page.Records, total: page.Total };
      }}
      keyOf={keyOf}
      renderRow={(item) => <MedicalRecordCard item={item} onPress={open} />}
      ListEmptyComponent={<NoRecords />}
    />
  );
}

function NoRecords() {
  // The results are not used. The texts and styles below take neither a theme nor a language as an
  // argument, so these calls are the component's own link to a change of either.
  useTheme();
  useLanguage();
  return (
    <View style={styles.empty}>
      <Picture source={icon_no_med_record} style={styles.emptyPicture} />
      <Text style={styles.emptyText}>{strings('patient.no_medical_records')}</Text>
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  preview: { width: 52, height: 52, borderRadius: 6 },
  texts: { flex: 1, marginLeft: 12 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 260, padding: 30 },
  emptyPicture: { width: 160, height: 140 },
  emptyText: { marginTop: 16, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$grayDarkFont3' },
});
