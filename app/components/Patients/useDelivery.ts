import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { divide, type ForPatients, type Receivers } from '../../services/api/arrived/patients';
import { serverTime } from '../../services/api/http';
import { type Try, unlessUnreachable } from '../../services/api/once';
import { RETRY_TIME } from '../../services/api/unanswered';
import { strings } from '../../services/translations';
import type { SelectPatientParams } from '../../state/patientCare/sceneParams';
import { useLastTry } from '../../utils/useLastTry';
import { askBeforeSending } from '../ConfirmDialog/askYesOrNo';

type Sent = ForPatients & Receivers;

function toGroup({ FeedItemId, SurveyTemplateId, CourseId }: ForPatients) {
  if (FeedItemId) return api.shareFeedItemWithAllPatients;
  if (SurveyTemplateId) return api.sendSurveyToAllPatients;
  return CourseId ? api.shareCourseWithAllPatients : api.addPatientsByFilter;
}

const reachedBefore = {
  /** Which of the next receivers have it since the last try. */
  async findTry({ sent, at }: Try<Sent>, next: Sent = sent) {
    // Whether exactly the same has arrived is found out when it is sent again.
    if (JSON.stringify(sent) === JSON.stringify(next) && serverTime() - at < RETRY_TIME) return undefined;
    // Of a group, the server itself leaves out who follows the plan.
    if (next.TemplateId && !('PatientIds' in next)) return undefined;
    return divide(next, at).catch(unlessUnreachable);
  },
};

/**
 * Sends something to patients who were ticked, or to all of a group. If an earlier try has reached some of them although
 * no answer came, the doctor decides whether they get it again. The result is false when nothing was sent.
 */
export function useDelivery(
  content: ForPatients,
  toPicked: SelectPatientParams['requestApi'] = api.sendSurveyToPatients,
) {
  const scene = useScene();
  const lastTry = useLastTry(`delivery.${JSON.stringify(content)}`, reachedBefore);

  return async (receivers: Receivers) => {
    let sent: Sent = { ...content, ...receivers };
    const found = (await lastTry.find(sent))?.reply;
    if (found?.reached.length) {
      const question = strings('patient.reached_before', { count: found.reached.length });
      const isWanted = await askBeforeSending(scene, question, {
        buttonLeftName: strings('patient.leave_out'),
        buttonRightName: strings('patient.send_again'),
      });
      if (isWanted === undefined) return false;
      if (!isWanted) sent = { ...content, PatientIds: found.others };
    }
    if (!('PatientIds' in sent) || sent.PatientIds.length) {
      lastTry.keep(sent, (await lastTry.read())?.at);
      await ('PatientIds' in sent ? toPicked : toGroup(content))(sent as never);
    }
    lastTry.forget();
    return true;
  };
}
