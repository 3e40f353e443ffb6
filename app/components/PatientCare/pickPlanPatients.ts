import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { FollowUpPlanTemplate } from '../../state/patientCare/followUpPlan';

/** Plans of studies: the doctor also has to record the patient's number in the study. */
const STUDY_CODES = [16, 17];
export const isOfStudy = ({ TemplateCode }: FollowUpPlanTemplate) => STUDY_CODES.includes(Number(TemplateCode));

/** Opens the picker for the patients who are to follow a plan; `from` is the scene to return to. */
export function pickPlanPatients(template: FollowUpPlanTemplate, from: string) {
  const { kqvId } = template;
  openScene('selectPatient', {
    payload: { TemplateId: kqvId },
    from,
    requestApi: api.addPatients,
    btnText: strings('common.done'),
    dialogMessage: (count) =>
      isOfStudy(template)
        ? strings('patient.confirm_select_patient_rm', { count })
        : strings('patient.confirm_select_patient', { count }),
    showRootToastText: strings('patient.select_success_toast'),
    getPatientRequest: api.getPatientCandidates,
    extraPayload: { templateId: kqvId },
  });
}
