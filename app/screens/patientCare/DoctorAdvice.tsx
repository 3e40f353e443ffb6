/*
 * The screen edits the conclusion of one consultation, its advice, diagnosis and medicines, and
 * submits them together. Both texts and the medicines live in a kept form keyed by the
 * consultation's id, with the chat's draft as the first advice. The medicine choice passes through
 * the store: the form's list goes in before choosing, and the result is copied back into the form
 * on return. A submit runs through confirm and then save, which reads the newest consultation
 * before it sends anything. The chat's draft is forgotten only after the send is done.
 */
import { useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { askBeforeSending } from '../../components/ConfirmDialog/askYesOrNo';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { MedicationAdvices } from '../../components/PatientCare/MedicationAdvices';
import { Picture } from '../../components/Picture/Picture';
import { TextInput } from '../../components/TextInput/TextInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useReturn } from '../../navigations/useReturn';
import { useScene } from '../../navigations/useScene';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { hasConclusion } from '../../services/api/arrived/consultations';
import { strings } from '../../services/translations';
import { initSelectedMedicine } from '../../state/medicine/actions';
import type { SelectedMedicine } from '../../state/medicine/medicineRecords';
import type { DoctorAdviceParams } from '../../state/medicine/sceneParams';
import { saveDoctorAdvice } from '../../state/patientCare/actions';
import { CONSULTATION_STATUS, CONSULTATION_TYPE } from '../../state/patientCare/careEnums';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { lengthOf } from '../../utils/texts';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useKeptText } from '../../utils/useKeptText';

interface Conclusion {
  /**
   * Holds the raw text as typed; the trimmed copy is made on each render.
   */
  doctorAdvice: string;
  /** The chat's text that the advice began with, once the advice differs from it. */
  chatText: string;
  diagnosis: string;
  medicines: SelectedMedicine[];
}
/**
 * Spread into a new object when the form begins, so this shared constant itself stays unchanged.
 */
const NOTHING_YET: Conclusion = { doctorAdvice: '', chatText: '', diagnosis: '', medicines: [] };

/**
 * Both limits are measured on the trimmed text, so spaces at either end don't count towards them.
 */
const LONGEST_ADVICE = 500;
const LONGEST_DIAGNOSIS = 100;

/** The doctor concludes a consultation, which ends it. */
export default function DoctorAdvice({
  consultationId,
  status,
  isPhoneConsultation = false,
  draftKey = '',
}: DoctorAdviceParams) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const scene = useScene();
  const draft = useKeptText(draftKey);
  // The initializer runs once per mount, so begun keeps the draft's text as it was on opening,
  // even if draft.text changes later. The comparisons with begun.doctorAdvice below depend on that
  // fixed value.
  const [begun] = useState(() => ({ ...NOTHING_YET, doctorAdvice: draft.text }));
  const { values, change, hasChanged, forget } = useKeptForm(`conclusion.${consultationId}`, begun, {
    isNewText: true,
  });
  // A conclusion that was begun earlier goes on with its own text. The chat's text then stays in the chat.
  const chatText = values.doctorAdvice === begun.doctorAdvice ? begun.doctorAdvice : values.chatText;
  const { medicines } = values;
  // Trimmed copies serve the checks and the request, while the inputs go on showing the raw
  // values; trimming those would swallow a space typed between two words. Advice of only spaces
  // becomes '' here and can't be submitted.
  const doctorAdvice = values.doctorAdvice.trim();
  const diagnosis = values.diagnosis.trim();
  const adviceLength = lengthOf(doctorAdvice, LONGEST_ADVICE);
  const diagnosisLength = lengthOf(diagnosis, LONGEST_DIAGNOSIS);

  // Forgets the medicines that were chosen at an earlier visit.
  useBeforePaint(() => void dispatch(initSelectedMedicine({ consultationId })));
  // Puts the form's own medicines into the store, replacing the selection that was emptied on
  // opening. Without this, choosing would start from nothing and the return below would overwrite
  // the form's list.
  const beginChoosing = () => {
    Keyboard.dismiss();
    dispatch(initSelectedMedicine({ consultationId, medicines }));
  };
  // Reads the store at the moment of return instead of subscribing to it, so a selection still
  // being made doesn't touch the form. Where there is no choice for this consultation, the form's
  // medicines stay as they are.
  useReturn(() => {
    const choice = getState().medicine.choices[consultationId];
    if (choice) change({ medicines: choice.adviceMedicines });
  });

  // EditorPage hands over the save to run. A consultation that is already complete skips the
  // question, as saving no longer ends it; otherwise save runs only from the dialog's right
  // button.
  const confirm = (save: () => void) => {
    if (status === CONSULTATION_STATUS.Complete) return save();
    ShowConfirmDialog.show({
      title: strings('common.alert'),
      message: strings('patient.save_advice_confirm'),
      onRightPress: save,
    });
  };
  // Resolves to false when the doctor declines, otherwise to the outcome of the request.
  const save = async () => {
    analytics.onEvent('tap_submit_doctor_advice');
    // One object serves both the comparison with the server's conclusion and the request, so what
    // is compared is exactly what is sent.
    const conclusion = {
      DoctorAdvice: doctorAdvice,
      MedicationRecommendation: '',
      Diagnosis: diagnosis,
      MedicineArray: medicines,
    };
    // It may have been concluded on another phone, or by an earlier try that got no answer.
    const newest = await api.getConsultationById({ cId: consultationId });
    // Asks only if the server already holds advice that differs from this conclusion. A repeat of
    // the same one goes through without a question. If the lookup itself rejects, save ends there
    // and nothing is sent.
    if (newest.DoctorAdvice && !hasConclusion(newest, conclusion)) {
      const question = strings('patient.concluded_before', { text: newest.DoctorAdvice });
      if (!(await askBeforeSending(scene, question))) return false;
    }
    const outcome = await ask(
      dispatch,
      saveDoctorAdvice({
        ConsultationId: consultationId,
        ...conclusion,
        type: isPhoneConsultation ? CONSULTATION_TYPE.Phone : CONSULTATION_TYPE.PictureText,
        status,
      }),
    );
    // The draft is matched by the text the advice began with, not by the edited advice. With a
    // draft of "Rest" changed to "Rest well", chatText is still "Rest". On any other outcome the
    // draft and the form's text remain for another try.
    if (outcome === 'done') {
      draft.forget(chatText);
      showRootToast(strings('common.sended'));
    }
    return outcome;
  };

  return (
    <EditorPage
      title={strings('patient.consul_conclusion')}
      saveText={strings('common.submit')}
      hasChanged={hasChanged}
      canSave={Boolean(doctorAdvice) && !adviceLength.isTooLong && !diagnosisLength.isTooLong}
      askBeforeSave={confirm}
      save={save}
      forget={forget}
    >
      {status === CONSULTATION_STATUS.InProgress && <ConsultationWarningTip isPhone={isPhoneConsultation} />}
      <View style={styles.block}>
        <Text style={styles.label}>
          {strings('patient.doctor_advice')}
          <Text style={styles.required}> *</Text>
        </Text>
        <TextInput
          multiline
          testID="doctor_advice"
          accessibilityLabel={strings('patient.doctor_advice')}
          placeholder={strings('patient.suggestion_placeholder')}
          length={adviceLength}
          value={values.doctorAdvice}
          style={[styles.input, styles.advice]}
          onChangeText={(text) => change({ doctorAdvice: text, chatText: text === begun.doctorAdvice ? '' : chatText })}
        />
      </View>
      <View style={styles.block}>
        <Text style={styles.label}>{strings('patient.diagnosis')}</Text>
        <TextInput
          multiline
          testID="diagnosis"
          accessibilityLabel={strings('patient.diagnosis')}
          placeholder={strings('patient.diagnose_placeholder')}
          length={diagnosisLength}
          value={values.diagnosis}
          style={[styles.input, styles.diagnosis]}
          onChangeText={(text) => change({ diagnosis: text })}
        />
      </View>
      <MedicationAdvices consultationId={consultationId} data={medicines} language={language} onPress={beginChoosing} />
    </EditorPage>
  );
}

/**
 * Rendered only while the consultation is in progress; the wording depends on whether it is held
 * by phone.
 */
const ConsultationWarningTip = ({ isPhone }: { isPhone: boolean }) => (
  <View style={styles.tip}>
    <Picture source={Images.patientCare.toast_warning} style={styles.tipIcon} />
    <Text style={styles.tipText}>
      {isPhone ? strings('patient.doctor_advice_phone_toast') : strings('patient.doctor_advice_toast')}
    </Text>
  </View>
);

const styles = createStyles({
  tip: { flexDirection: 'row', paddingVertical: 10, paddingHorizontal: 16, backgroundColor: '$toastBlue' },
  tipIcon: { width: 16, height: 16, marginTop: 1, marginRight: 8 },
  tipText: { flex: 1, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  block: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  label: { marginBottom: 10, ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  required: { color: '$txtMainRedFont' },
  input: {
    padding: 12,
    borderRadius: 4,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: '$fontColor',
    backgroundColor: '$backgroundColor',
  },
  advice: { height: 160 },
  diagnosis: { height: 48 },
});
