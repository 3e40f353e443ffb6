/*
 * Shows the whole booking from the edChoose state for a last look and sends it. Each section but
 * the consent links back to its step in edit mode, and changes arrive here through the store.
 * Confirming runs in a fixed order: check the booking, ask if an earlier try may already have
 * arrived, note the new try, send, and only then forget the try, change the scene and clear the
 * state. A failure in sending stops this midway and leaves both the booking and the noted try in
 * place.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { askBeforeSending } from '../../components/ConfirmDialog/askYesOrNo';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { openScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { clearAllChoose } from '../../state/edChoose/actions';
import { bookingFault, overFault } from '../../state/edChoose/bookingRules';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useLastTry } from '../../utils/useLastTry';
import { useSending } from '../../utils/useSending';
import { BookedTime, ExpertFaces, RecordRow } from './bookingParts';
import { headingStyles } from './headingStyles';
import { RecordUploads } from './RecordUploads';
import { StepButton, StepPage } from './StepPage';
import { useRecordUploads } from './useRecordUploads';

/**
 * The right slot takes either a link to edit or a plain text, as the section of the consent has
 * nothing to edit.
 */
interface SectionProps {
  title: string;
  right: ReactNode;
  children: ReactNode;
}
const Section = ({ title, right, children }: SectionProps) => (
  <View style={[headingStyles.card, styles.section]}>
    <View style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      {right}
    </View>
    {children}
  </View>
);

/**
 * Opens a step with isEdit, which makes it return here instead of going on to the following step.
 * The patient is not among the targets and cannot be exchanged from this page.
 */
const EditLink = ({ to }: { to: 'edChooseExpert' | 'edChooseCalendar' | 'edChooseFile' }) => (
  <PressableOpacity testID={`ed_edit_${to}`} style={styles.link} onPress={() => openScene(to, { isEdit: true })}>
    <Text style={styles.linkText}>编辑</Text>
  </PressableOpacity>
);

/** All that was chosen, to be looked at once more, agreed to and sent. */
export default function EDChooseIssue() {
  const scene = useScene();
  const dispatch = useDispatch();
  const booking = useSelector(({ edChoose }: RootState) => edChoose);
  const { uploads } = useRecordUploads();
  const { PatientId, Specialists, SpeciaInfolists, ConsultationDates, Files, agree } = booking;
  // The key holds the patient, as in expertDiagnosis.wang, so tries for different patients are
  // kept apart.
  const lastTry = useLastTry(`expertDiagnosis.${PatientId}`, api.saveConsultation);

  // Each await below may throw, and whatever stands after it is then skipped. The steps that end
  // the booking therefore come last.
  const [chooseIssueAction] = useSending(async () => {
    // Outstanding uploads are looked at first, because they are not yet part of the booking and
    // the rules applied to it cannot see them. After that overFault is asked only if bookingFault
    // has found nothing, so there is a single message.
    const fault = uploads.length ? '会诊资料尚未全部上传' : (bookingFault(booking) ?? overFault(booking));
    if (fault) {
      showRootToast(fault, true);
      return;
    }
    // A try is found when an earlier sending failed on this side but may have reached the server,
    // for instance when the answer was lost. Sending again without asking could book the patient
    // twice.
    if (await lastTry.find(booking)) {
      // The scene is passed along because the question belongs to this page and must not come up
      // over another one. Any answer but yes leaves the booking as it is.
      const isWanted = await askBeforeSending(scene, '此前提交的会诊申请已发送给患者，是否仍发送当前申请？');
      if (!isWanted) return;
    }
    // Noted before the request and not after it. If the connection breaks while waiting, the note
    // is what lets the next press find this try.
    lastTry.keep(booking);
    await api.saveConsultation(booking);
    // Reached only when the server call has succeeded, so nothing is in doubt any more and the
    // next booking for this patient need not ask.
    lastTry.forget();
    // Replacing takes this page out of the stack, so going back from the success page does not
    // lead to a booking that was already sent. It comes before the clearing, which would empty the
    // sections on this page.
    scene.replace('edChooseSuccess');
    /**
     * Cleared here and not by the next page. Below other scenes that page is drawn late, and the phone may close the
     * application first.
     */
    dispatch(clearAllChoose());
  });

  // The button needs the consent and a patient; other faults are told when it is pressed. The
  // faces get their ids from Specialists by position, since the summaries hold none, so both lists
  // must stay in the same order.
  return (
    <StepPage
      title="申请确认"
      step={5}
      buttons={
        <StepButton
          testID="ed_confirm"
          text="确认会诊"
          active={agree && Boolean(PatientId)}
          onPress={() => void chooseIssueAction()}
        />
      }
    >
      <Section title="会诊医生" right={<EditLink to="edChooseExpert" />}>
        <ExpertFaces experts={SpeciaInfolists.map((expert, place) => ({ ...expert, id: Specialists[place] }))} />
      </Section>
      <Section title="会诊时间" right={<EditLink to="edChooseCalendar" />}>
        {ConsultationDates.map((time, place) => (
          <BookedTime key={place} time={time} />
        ))}
      </Section>
      <Section title="会诊资料" right={<EditLink to="edChooseFile" />}>
        {Files.map((file) => (
          <RecordRow key={file.FileName} file={file} />
        ))}
        <RecordUploads />
      </Section>
      <Section
        title="知情同意书"
        right={<Text style={[styles.consent, agree && styles.given]}>{agree ? '已同意' : '未同意'}</Text>}
      >
        <View style={styles.agreement}>
          <View style={styles.agreementTexts}>
            <Text style={styles.text}>请在确认会诊前详细阅读并同意患者知情同意书。</Text>
            <PressableOpacity testID="ed_agreement" style={styles.view} onPress={() => openScene('edAgreement')}>
              <Text style={styles.viewText}>立即查看</Text>
            </PressableOpacity>
          </View>
          <Picture source={Images.chronicPain.edc_issue_agree} style={styles.picture} />
        </View>
      </Section>
    </StepPage>
  );
}

/**
 * In the consent text, given stands after consent in the style array and so overrides its grey
 * once the patient's agreement is recorded.
 */
const styles = createStyles({
  section: { marginBottom: 12, paddingTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  link: { justifyContent: 'center', alignItems: 'flex-end', width: 56, height: 44 },
  linkText: { fontSize: 14, lineHeight: 20, color: '$btnTheme' },
  consent: { fontSize: 14, lineHeight: 20, color: ThemeColors.gray },
  given: { color: ThemeColors.theme },
  agreement: { flexDirection: 'row', alignItems: 'center' },
  agreementTexts: { flex: 1, alignItems: 'flex-start' },
  text: { fontSize: 14, lineHeight: 22, color: '$fontColor2' },
  view: {
    justifyContent: 'center',
    height: 32,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: ThemeColors.theme,
  },
  viewText: { fontSize: 13, color: ThemeColors.white },
  picture: { width: 72, height: 72, marginLeft: 16 },
});
