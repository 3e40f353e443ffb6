import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { divide, type ForPatients, type Receivers } from '../../services/api/arrived/patients';
import { serverTime } from '../../services/api/http';
import type { Try } from '../../services/api/once';
import { RETRY_TIME } from '../../services/api/unanswered';
import { strings } from '../../services/translations';
import type { SelectPatientParams } from '../../state/patientCare/sceneParams';
import { useLastTry } from '../../utils/useLastTry';
import { askYesOrNo } from '../ConfirmDialog/askYesOrNo';

function toGroup({ FeedItemId, SurveyTemplateId, CourseId }: ForPatients) {
  if (FeedItemId) return api.shareFeedItemWithAllPatients;
  if (SurveyTemplateId) return api.sendSurveyToAllPatients;
  return CourseId ? api.shareCourseWithAllPatients : api.addPatientsByFilter;
}

type Sent = ForPatients & Receivers;
const NOBODY = { reached: [], others: [] };

/**
 * Sends something to patients who were ticked, or to all of a group. If an earlier try has reached some of them although
 * no answer came, the doctor decides whether they get it again. The result is false when nothing was sent.
 */
export function useDelivery(
  content: ForPatients,
  toPicked: SelectPatientParams['requestApi'] = api.sendSurveyToPatients,
) {
  const scene = useScene();
  const lastTry = useLastTry(`delivery.${JSON.stringify(content)}`, {
    findTry: ({ at }: Try<Sent>, next?: Sent) => divide(next!, at),
  });

  return async (receivers: Receivers) => {
    let sent: Sent = { ...content, ...receivers };
    const last = await lastTry.read();
    // Whether exactly the same has arrived is found out when it is sent again.
    const isRetry = last && JSON.stringify(last.sent) === JSON.stringify(sent) && serverTime() - last.at < RETRY_TIME;
    // The server itself leaves out who of a group follows the plan.
    const isForNewOnly = content.TemplateId && !('PatientIds' in receivers);
    if (!isRetry && !isForNewOnly) {
      const { reached, others } = (await lastTry.find(sent))?.reply ?? NOBODY;
      if (reached.length) {
        const question = strings('patient.reached_before', { count: reached.length });
        const buttons = {
          buttonLeftName: strings('patient.leave_out'),
          buttonRightName: strings('patient.send_again'),
        };
        const isWanted = scene.isShown() ? await askYesOrNo(question, buttons) : undefined;
        if (isWanted === undefined) return false;
        if (!isWanted) sent = { ...content, PatientIds: others };
      }
    }
    if (!('PatientIds' in sent) || sent.PatientIds.length) {
      lastTry.keep(sent, last?.at);
      await ('PatientIds' in sent ? toPicked : toGroup(content))(sent as never);
    }
    lastTry.forget();
    return true;
  };
}
