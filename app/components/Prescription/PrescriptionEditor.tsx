/*
 * Keeps a draft of diagnoses, drugs and a note, and sends it as a prescription or a medication
 * advice, with KINDS supplying what differs between the two. The draft lives in useKeptForm, and
 * the search scenes add to it through callbacks. On submit the draft becomes a record, a dialog
 * asks for confirmation, and press passes the record by way of useEditor to send. While that runs,
 * the submit button, the back button in the bar and the back press are all held.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withKeyboardStatus } from '../../hoc/withKeyboardStatus';
import { openScene } from '../../navigations/navigation';
import { useBackPress } from '../../platform/useBackPress';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inWords } from '../../state/medicine/medicineLines';
import type {
  DiagnosisTag,
  MedicineLine,
  NewPharmacyPrescription,
  NewPrescription,
  Prescription,
} from '../../state/medicine/prescriptionRecords';
import type { CreateAdviceParams } from '../../state/medicine/sceneParams';
import { MessageType } from '../../state/messages/messageTypes';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { BottomButton } from '../button/BottomButton';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';
import { FormScroll } from '../Form/FormScroll';
import { SavingCover } from '../Form/SavingCover';
import { useEditor } from '../Form/useEditor';
import { useKeptForm } from '../Form/useKeptForm';
import { CommonNavBar } from '../NavBar/CommonNavBar';
import { TextInput } from '../TextInput/TextInput';
import { AdviceDrugItem } from './AdviceDrugItem';
import { ContentWithTitle } from './ContentWithTitle';
import { DiseaseItem } from './DiseaseItem';
import { DrugItem } from './DrugItem';
import { ListContent } from './ListContent';
import { UserInfo } from './UserInfo';
import { usePrescriptionSending } from './usePrescriptionSending';

const MAX_DIAGNOSES = 5;
/**
 * The note is stored as typed and not cut at this limit. A longer one makes isTooLong true, which
 * blocks submitting until it is shortened.
 */
const MAX_NOTE = 100;

/** In what a prescription and a medication advice differ. */
const KINDS = {
  [MessageType.Prescription]: {
    title: 'prescription.add_prescription',
    drugsTitle: 'prescription.rp',
    searchScene: 'searchDrug',
    maxDrugs: 10,
    drugItem: DrugItem,
    enableDiagnosisCode: false,
  },
  [MessageType.Pharmacy]: {
    title: 'prescription.medication_advice',
    drugsTitle: 'prescription.rp_detail',
    searchScene: 'searchDrugAdvice',
    maxDrugs: 1,
    drugItem: AdviceDrugItem,
    enableDiagnosisCode: true,
  },
} as const;

interface Props {
  /**
   * Besides the texts and limits, this chooses the endpoint in usePrescriptionSending and is part
   * of the draft's key, so a prescription and an advice begun in the same chat do not share a
   * draft.
   */
  kind: keyof typeof KINDS;
  /**
   * Also carries the chat to send to and the pid. Without a pid the form can be filled in, but not
   * submitted.
   */
  patient: CreateAdviceParams;
  /** A refused prescription to start from. It cannot be sent again unchanged. */
  copied?: Prescription;
  /**
   * Replaces the chat's SessionId in the draft's key, so that a copy and a new prescription in the
   * same chat are kept apart.
   */
  copiedId?: string;
  keyboardStatus: boolean;
}

/**
 * Only what the doctor enters. PatientId and SessionId are added from the patient at submit, so a
 * kept draft does not carry them.
 */
interface Draft {
  diagnosis: DiagnosisTag[];
  medicines: MedicineLine[];
  supplement: string;
}
/** The pharmacy gets an advice written out in words, with more details about the patient. */
const forPharmacy = (
  advice: NewPrescription,
  { pastHistory, allergies }: CreateAdviceParams,
): NewPharmacyPrescription => ({
  ...advice,
  Medicines: advice.Medicines.map(inWords),
  ...(pastHistory && { PastHistory: pastHistory }),
  ...(allergies && { Allergies: allergies }),
});

/**
 * A missing list, null or something other than an array gives [], so that the length checks and
 * filters below can rely on an array.
 */
const listOf = <Item,>(list?: Item[]) => (Array.isArray(list) ? list : []);

/** The form in which a doctor prescribes or advises drugs to the patient of a chat. */
export const PrescriptionEditor = withKeyboardStatus(function PrescriptionEditor({
  kind,
  patient,
  copied,
  copiedId,
  keyboardStatus,
}: Props) {
  useTheme();
  const language = useLanguage();
  const { title, drugsTitle, searchScene, maxDrugs, drugItem, enableDiagnosisCode } = KINDS[kind];
  const { pid, chat } = patient;
  // Stays the same object while copied does, so that useKeptForm is not handed a new starting
  // point at each drawing.
  const initial = useMemo(
    (): Draft => ({
      diagnosis: listOf(copied?.Diagnosis),
      medicines: listOf(copied?.Medicines),
      supplement: copied?.Supplement ?? '',
    }),
    [copied],
  );
  // With copiedId 'c1' in chat 's1' the key ends in 'c1', and without it in 's1'.
  const key = `${kind}.${copiedId ?? chat.SessionId}`;
  // Must come before useKeptForm, which takes lastTry. Both work under the same key, so the kept
  // form and the last try to send it belong together.
  const { send, lastTry } = usePrescriptionSending(chat, kind, key);
  const { values, change, begunAt, hasChanged, forget } = useKeptForm(key, initial, { lastTry });
  const { diagnosis, medicines, supplement } = values;
  const {
    press,
    isSaving: isSending,
    leave,
  } = useEditor({
    hasChanged,
    // The result is false when the doctor decides against sending, and true once the server has
    // accepted the record. begunAt goes along because send looks for other prescriptions that
    // reached the patient since then.
    save: (prescription: NewPharmacyPrescription) => send(prescription, begunAt),
    forget,
  });
  const noteLength = lengthOf(supplement, MAX_NOTE);
  // The note may be empty, but the other parts are required: one diagnosis and no drug gives
  // false.
  const isComplete = Boolean(pid) && diagnosis.length > 0 && medicines.length > 0 && !noteLength.isTooLong;
  // A copied record can be complete from the start, so isComplete alone would let it through.
  // hasChanged stays false until something is edited.
  const canSubmit = hasChanged && isComplete && !isSending;
  // Back does nothing while the prescription is being sent, so that nobody writes it a second time.
  useBackPress(() => true, isSending);

  // Works on the list held when the change runs, not on the one drawn. A search scene keeps the
  // callback it was opened with, and spreading `diagnosis` from that drawing would lose whatever
  // was changed since.
  const changeDiagnosis = (next: (held: DiagnosisTag[]) => DiagnosisTag[]) =>
    change((held) => ({ diagnosis: next(held.diagnosis) }));
  const changeMedicines = (next: (held: MedicineLine[]) => MedicineLine[]) =>
    change((held) => ({ medicines: next(held.medicines) }));

  const addDiagnosis = () => {
    analytics.onEvent('num_rp_add_disease');
    openScene('addDiseaseList', {
      actionHandler: (disease) => changeDiagnosis((held) => [...held, disease]),
      tags: diagnosis,
      fromPrescription: true,
      enableDiagnosisCode,
      placeholderText: strings('prescription.search_disease_placeholder'),
    });
  };
  // The line goes to the end and slice keeps the last maxDrugs. For an advice the limit is 1, so
  // adding b to [a] gives [b]: the new drug replaces the old one. For a prescription an eleventh
  // drug pushes out the first. Adding a again to [a, b] gives [b, a], with the newer dosage.
  const addDrug = () => {
    analytics.onEvent('num_rp_add_drug');
    openScene(searchScene, {
      // Each drug is listed once, as it was added last.
      actionHandler: (line) =>
        changeMedicines((held) => [...held.filter(({ DrugId }) => DrugId !== line.DrugId), line].slice(-maxDrugs)),
      tags: medicines,
    });
  };
  // Removing a drug asks first, since its line also holds how it is to be taken. A diagnosis is
  // removed at once.
  const deleteDrug = (id: string) =>
    ShowConfirmDialog.show({
      message: strings('prescription.delete_checked'),
      onRightPress: () => changeMedicines((held) => held.filter(({ DrugId }) => DrugId !== id)),
    });

  const submit = () => {
    // canSubmit already covers pid, but only as a Boolean. The second test narrows its type for
    // PatientId below.
    if (!canSubmit || !pid) return;
    analytics.onEvent('num_rp_submit');
    // A retry is recognised by comparing the JSON text of this record with that of the last try.
    // So the same draft must give the same fields in the same order, and an empty note is left out
    // rather than sent as ''.
    const prescription: NewPrescription = {
      PatientId: pid,
      SessionId: chat.SessionId,
      Diagnosis: diagnosis,
      Medicines: medicines,
      ...(supplement && { Supplement: supplement }),
    };
    ShowConfirmDialog.show({
      message: strings('prescription.submit_checked'),
      // The record was built before the dialog opened, so what is confirmed is what goes out. The
      // dialog does not wait for the sending.
      onRightPress: () => void press(kind === MessageType.Pharmacy ? forPharmacy(prescription, patient) : prescription),
    });
  };

  // The bar stands outside SavingCover, so it needs its own leftDisabled while sending.
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings(title)} leftDisabled={isSending} onPressLeft={leave} />
      <SavingCover isSaving={isSending}>
        <FormScroll
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.sections}
          footer={
            <BottomButton
              testID="prescription_submit"
              text={strings('prescription.submit')}
              active={canSubmit}
              hide={keyboardStatus}
              emptyView={<View style={styles.strip} />}
              onPress={submit}
            />
          }
        >
          <ContentWithTitle title={strings('prescription.patient_info')}>
            <UserInfo {...patient} language={language} />
          </ContentWithTitle>
          <ContentWithTitle title={strings('prescription.diagnosis')}>
            <ListContent
              idField="TagId"
              list={diagnosis}
              language={language}
              ItemComp={DiseaseItem}
              max={MAX_DIAGNOSES}
              btnText={strings('prescription.add_diagnosis')}
              style={styles.chips}
              btnStyle={styles.addChip}
              btnTextStyle={styles.addChipText}
              onAdd={addDiagnosis}
              onDelete={(id) => changeDiagnosis((held) => held.filter(({ TagId }) => TagId !== id))}
            />
          </ContentWithTitle>
          <ContentWithTitle title={strings(drugsTitle)}>
            <ListContent
              idField="DrugId"
              list={medicines}
              language={language}
              ItemComp={drugItem}
              max={maxDrugs}
              btnText={strings('prescription.add_drug')}
              onAdd={addDrug}
              onDelete={deleteDrug}
            />
          </ContentWithTitle>
          <ContentWithTitle title={strings('prescription.supplement')}>
            <TextInput
              multiline
              testID="prescription_note"
              accessibilityLabel={strings('prescription.supplement')}
              length={noteLength}
              counterStyle={styles.noteLength}
              placeholder={strings('prescription.supplement_placeholder')}
              style={styles.note}
              value={supplement}
              onChangeText={(text) => change({ supplement: text })}
            />
          </ContentWithTitle>
        </FormScroll>
      </SavingCover>
    </View>
  );
});

/**
 * Some sizes depend on each other. A chip is 20 + 2 × 7 = 34 high, and its radius of 17 is half of
 * that, which rounds the ends fully. The note's 90 less 2 × 12 of padding leaves 66, three lines
 * of 22.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  sections: { paddingTop: '$grid' },
  strip: { height: 50 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, paddingTop: 2, paddingBottom: 12 },
  // Phones leave out a margin here, so that the button would stand higher than the diagnoses beside it.
  addChip: { paddingTop: 10 },
  addChipText: {
    paddingVertical: 7,
    paddingHorizontal: 16,
    borderRadius: 17,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    color: '$fontColor2',
    backgroundColor: '$backgroundColor',
  },
  note: {
    height: 90,
    paddingTop: 12,
    paddingBottom: 12,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: '$fontColor2',
  },
  noteLength: { marginTop: 0, marginBottom: 12 },
});
