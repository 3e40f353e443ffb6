/*
 * Renders a hint naming the patient's follow-up plan, with two links inside its sentence: one
 * opens the plan, the other asks for confirmation and then stops it. The stop goes to the server
 * first, and only after it has succeeded does the hint disappear and the plan in the message state
 * get cleared. Local state hides the hint, while the store is changed just for the chat that still
 * holds this same plan.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { Picture } from '../../../components/Picture/Picture';
import { TextLink } from '../../../components/Pressable/TextLink';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { EVENT_DIALOG_DATA } from '../../../services/constants/analyticsLabels';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PatientFollowUpPlan } from '../../../state/patientCare/patientRecords';
import { updateFollowUpPlan } from '../../../state/patientMessages/actions';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useSending } from '../../../utils/useSending';

const { Type, Page } = EVENT_DIALOG_DATA;

/** Tells which follow-up plan the patient is on, and stops it. */
export function PlanTip({ plan: { kqvId: planId, Template } }: { plan: PatientFollowUpPlan }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // Taking getState rather than a selector lets the stop handler read the store as it is after the
  // request has ended, not as it was when the hint was rendered.
  const { getState } = useStore<RootState>();
  // The plan comes in as a prop that this component can't change, so a flag of its own has to hide
  // the hint after a stop.
  const [isStopped, setStopped] = useState(false);
  // If stopPlan rejects, nothing after the await runs: the hint stays, the store keeps its plan
  // and the link can be pressed again.
  const [stop] = useSending(async () => {
    await api.stopPlan({ PlanId: planId });
    setStopped(true);
    // The chat that is open by now may be another patient's, who goes on with a plan.
    if (getState().patientMessages.patientPlan?.kqvId === planId) dispatch(updateFollowUpPlan(null));
  });
  // The title is read from Template below, so a plan without one shows nothing. This return has to
  // stay under the hooks, which must run in the same order on every render.
  if (!Template || isStopped) return null;

  const openPlan = () => openScene('followUpPlanDetail', { planId, isFromCareChat: true, hiddenPatientTab: true });
  const askToStop = () =>
    ShowConfirmDialog.show({
      message: strings('patient.stop_follow_up'),
      eventData: { Type: Type.StopFollowUp, Page: Page.patientDetail },
      // Pressing the link just opens the dialog; the request starts from its right button.
      onRightPress: () => void stop(),
    });
  return (
    <View style={styles.tip}>
      <Picture source={Images.patientCare.toast_warning} style={styles.icon} />
      <Text style={styles.text}>
        {'\u2003\u2003该患者已成功加入'}
        <TextLink testID="patient_plan" style={styles.link} onPress={openPlan}>
          {inEitherLanguage(Template.Title, language)}
        </TextLink>
        。您可以随时
        <TextLink testID="stop_plan" style={styles.link} onPress={askToStop}>
          停止随访
        </TextLink>
        。
      </Text>
    </View>
  );
}

const styles = createStyles({
  tip: { paddingVertical: 10, paddingHorizontal: 16, backgroundColor: '$backgroundSecondColor' },
  icon: { position: 'absolute', top: 12, left: 16, width: 16, height: 16 },
  text: { fontSize: 13, lineHeight: 20, color: '$fontColor2' },
  link: { textDecorationLine: 'underline' },
});
