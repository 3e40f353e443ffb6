import { MessageType } from '../../app/state/messages/messageTypes';
import type { Account } from '../accounts/accounts';
import { acting, practising } from '../accounts/acting';
import { addCareMessage, type Answer, followUpOf } from '../chat/careChats';
import { chatMessages } from '../chat/sessions';
import { makesForChats } from '../chat/templates';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { allPatientsOf } from '../patients/patientLists';
import { patientFor, presentPatientFor } from '../patients/patients';
import {
  createSurvey,
  fillInSurvey,
  sentSurveys,
  surveyFor,
  surveyRecord,
  surveyTemplates,
  theTemplate,
  withAnswers,
} from './surveys';

/** The patient fills the survey in, which its card in the chat tells from then on. */
const filledIn =
  (surveyId: string): Answer =>
  () => {
    const survey = fillInSurvey(surveyId);
    if (!survey) return undefined;
    for (const { id, kind, content } of chatMessages.filter((message) => message.content.entityId === surveyId)) {
      if (kind === MessageType.SurveyRequest) {
        chatMessages.change(id, { content: { ...content, SurveyStatus: 'Submitted' } });
      }
    }
    return {
      authorId: survey.patientId,
      kind: MessageType.SurveyResult,
      content: { entityId: surveyId, SurveyTitle: survey.Template.Title },
    };
  };

function requestFor(doctor: Account, patientId: string, templateId: string) {
  const { kqvId, Template } = createSurvey(doctor.id, patientId, templateId);
  const content = {
    entityId: kqvId,
    SurveyTitle: Template.Title,
    SurveyDescription: Template.Description,
    SurveyStatus: 'Pending',
  };
  return { content, answer: filledIn(kqvId) };
}
makesForChats(MessageType.SurveyRequest, requestFor);

function sendTo(doctor: Account, patientIds: string[], templateId: string) {
  theTemplate(templateId);
  [...new Set(patientIds)].forEach((id, index) => {
    const { PatientId } = presentPatientFor(doctor, id);
    const { content, answer } = requestFor(doctor, PatientId, templateId);
    const message = { authorId: doctor.id, kind: MessageType.SurveyRequest, content };
    // One patient is quick to answer.
    addCareMessage(followUpOf(doctor.id, PatientId), message, index ? undefined : answer);
  });
}

/** The survey while its doctor may still correct it. */
function openSurveyFor(doctor: Account, id: string) {
  const survey = surveyFor(doctor, id);
  if (survey.DoctorVerifyStatus !== 'Pending')
    throw new Refusal('This form has been confirmed already.', '该问卷已确认，不能再修改。');
  return survey;
}

export const surveysHandlers: Handlers = {
  getSurveyTemplates: ({ tId, ...paging }) => ({
    Templates: pageOf(
      surveyTemplates.filter(({ tagIds }) => !tId || tagIds.includes(tId)),
      paging,
    ).map(({ kqvId, Title, Description }) => ({ kqvId, Title, Description })),
  }),
  getSurveyTemplateById: ({ tId }) => theTemplate(tId),
  getSurveyById: ({ sId }, { account }) => surveyRecord(surveyFor(account, sId)),
  getSuveysByPatientId({ pId, ...paging }, { account }) {
    const { PatientId } = patientFor(account, pId);
    const surveys = sentSurveys
      .filter(({ patientId }) => patientId === PatientId)
      .sort((one, other) => other.at - one.at);
    return { Surveys: pageOf(surveys, paging).map(surveyRecord), Total: surveys.length };
  },
  submitSurvey({ QnA, SurveyId }, asker) {
    const { kqvId, Template } = openSurveyFor(acting(asker), SurveyId);
    sentSurveys.change(kqvId, { Template: withAnswers(Template, QnA) });
    return {};
  },
  updateSubmitVerify({ SurveyId }, asker) {
    sentSurveys.change(openSurveyFor(acting(asker), SurveyId).kqvId, { DoctorVerifyStatus: 'Verified' });
    return {};
  },
  sendSurveyToPatients: ({ SurveyTemplateId, PatientIds }, asker) =>
    sendTo(practising(asker), PatientIds, SurveyTemplateId),
  sendSurveyToAllPatients({ SurveyTemplateId, ...filter }, asker) {
    const doctor = practising(asker);
    sendTo(doctor, allPatientsOf(doctor, filter), SurveyTemplateId);
  },
};
