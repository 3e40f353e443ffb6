/*
 * Keeps the survey templates and the surveys sent to patients, and moves a sent survey from
 * pending to submitted. `createSurvey` stores a template's content inside the survey, so answers
 * are written there and not into the template. `fillInSurvey` invents an answer for each
 * independent question, and `withAnswers` merges them by question code.
 */
import { entryOf, kindOf } from '../../app/components/Survey/questionKinds';
import type {
  CareSurvey,
  SurveyAnswer,
  SurveyAnswerItem,
  SurveyQuestion,
  SurveyTemplate,
} from '../../app/state/chronicPain/surveyRecords';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { patients } from '../patients/patients';
import { collection } from '../records';

interface StoredTemplate extends SurveyTemplate {
  tagIds: string[];
}
export interface StoredSurvey extends CareSurvey {
  doctorId: string;
  patientId: string;
  at: number;
  Template: SurveyTemplate;
}

export const surveyTemplates = collection<StoredTemplate>('survey-template');
export const sentSurveys = collection<StoredSurvey>('sent-survey');

/**
 * Leaves out `tagIds`, which belong to storage only. The copy is shallow: its questions are still
 * the stored objects, so they must be copied before being changed, as `withAnswers` does.
 */
export function theTemplate(id: string | undefined): SurveyTemplate {
  const known = surveyTemplates.get(id);
  if (!known) throw new Refusal('This form does not exist.', '该问卷不存在。');
  const { tagIds: _tags, ...template } = known;
  return template;
}

/** The survey, for the doctor who sent it. */
export function surveyFor({ id: doctorId }: Account, id: string | undefined) {
  const survey = sentSurveys.get(id);
  // An unknown id and another doctor's survey get the same refusal, so the reply doesn't reveal
  // that the survey exists.
  if (survey?.doctorId !== doctorId) throw new Refusal('This form does not exist.', '该问卷不存在。');
  return survey;
}

export function surveyRecord({ doctorId: _doctor, patientId, at: _at, ...survey }: StoredSurvey): CareSurvey {
  return { ...survey, Patient: { PatientId: patientId } };
}

/** Puts new answers in the place of the former ones; those of other questions stay. */
export function withAnswers(template: SurveyTemplate, answers: readonly SurveyAnswerItem[]): SurveyTemplate {
  // Codes are compared as strings, so 3 matches '3'. If a code occurs twice, the later answer
  // wins.
  const byCode = new Map(answers.map(({ Code, ...answer }) => [String(Code), answer]));
  const answered = (question: SurveyQuestion): SurveyQuestion => {
    const answer = byCode.get(String(question.Code));
    if (!answer) return question;
    const { AnswerChoice, AnswerChoices, AnswerFills, AnswerNum, AnswerText } = answer;
    // Writes all five answer fields, even undefined ones, so nothing of a former answer remains
    // beside the new one.
    return { ...question, AnswerChoice, AnswerChoices, AnswerFills, AnswerNum, AnswerText };
  };
  return {
    ...template,
    Questions: template.Questions?.map(answered),
    Cards: template.Cards?.map(({ Questions }) => ({ Questions: Questions?.map(answered) })),
  };
}

let lastNumber = 0;

export function createSurvey(
  doctorId: string,
  patientId: string,
  templateId: string,
  more: Partial<StoredSurvey> = {},
) {
  // The counter keeps ids apart when two surveys are created in the same millisecond.
  const kqvId = more.kqvId ?? `survey-${Date.now().toString(36)}-${++lastNumber}`;
  patients.change(patientId, { HasSurvey: true });
  return sentSurveys.put(kqvId, {
    kqvId,
    doctorId,
    patientId,
    at: Date.now(),
    Template: theTemplate(templateId),
    Status: 'Pending',
    ...more,
  });
}

function likelyAnswer(question: SurveyQuestion): SurveyAnswer {
  const kind = kindOf(question);
  const { field, isChoice = false } = kind ? entryOf(kind) : {};
  // Without `isChoice` it takes the fourth option, or the last of a shorter list: index 3 of
  // eleven, index 1 of two.
  const option = question.Choices?.[isChoice ? 0 : Math.min(question.Choices.length - 1, 3)];
  // A sub-choice goes before its parent, so 'A1' is answered and not 'A'.
  const { Label } = option?.SubChoices?.[0] ?? option ?? {};
  const AnswerText = question.AllowEnterTextLabel && '每天都这样做。';
  if (field === 'AnswerChoice') return { AnswerChoice: Label, AnswerText };
  if (field === 'AnswerChoices') return { AnswerChoices: Label === undefined ? [] : [Label], AnswerText };
  if (field === 'AnswerNum') return { AnswerNum: 2 };
  if (field === 'AnswerFills') return { AnswerFills: { 0: 'survey/medicine-box.jpg' } };
  if (field !== 'AnswerText') return {};
  if (question.AnswerType === 'YmdLineChoice') return { AnswerText: new Date().toISOString().slice(0, 10) };
  if (question.QuestionStyle === 'HourMinutesChoice') return { AnswerText: '6小时30分钟' };
  return {
    AnswerText: question.QuestionStyle === 'MinHourMinutesChoice' ? '22时45分' : '比上周好一些，晚上还会痛醒一次。',
  };
}

/**
 * A question in both lists comes out twice; this does no harm, as answers are merged by code.
 */
const questionsOf = ({ Questions, Cards }: SurveyTemplate) => [
  ...(Questions ?? []),
  ...(Cards ?? []).flatMap((card) => card.Questions ?? []),
];

/** The patient fills in what the doctor has sent; from then on the doctor can check it. */
export function fillInSurvey(id: string) {
  const survey = sentSurveys.get(id);
  // A submitted survey is left alone, so its answers are not overwritten.
  if (!survey || survey.Status === 'Submitted') return undefined;
  // Questions with a position depend on another answer and stay unanswered here.
  const answers = questionsOf(survey.Template)
    .filter(({ QuestionPosition }) => !QuestionPosition)
    .map((question) => ({ Code: question.Code, ...likelyAnswer(question) }));
  return sentSurveys.change(id, {
    Template: withAnswers(survey.Template, answers),
    Status: 'Submitted',
    DoctorVerifyStatus: 'Pending',
    SubmitDate: Date.now(),
  });
}
