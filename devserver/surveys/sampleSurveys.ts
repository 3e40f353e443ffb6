/*
 * Fills the store with surveys already sent to sample patients, in different states: unanswered,
 * answered and waiting for the doctor, and verified. `add` copies a template, puts the answers
 * into it by question code and hands the result to `createSurvey`. The templates have to be stored
 * first, and the patients must already exist, because the doctor is read from the patient's
 * record.
 */
import type { SurveyAnswer } from '../../app/state/chronicPain/surveyRecords';
import { DAY } from '../../app/utils/timeSpans';
import { patients } from '../patients/patients';
import { both } from '../texts';
import { addSampleTemplates } from './sampleTemplates';
import { createSurvey, type StoredSurvey, theTemplate, withAnswers } from './surveys';

/**
 * The patient has answered, but the doctor has not checked it yet.
 */
const isOpen = { Status: 'Submitted', DoctorVerifyStatus: 'Pending' };
const isClosed = { Status: 'Submitted', DoctorVerifyStatus: 'Verified' };

/** A survey that was sent some days ago, with what the patient has answered so far. */
function add(
  id: string,
  patientId: string,
  templateId: string,
  days: number,
  answers: Record<string, SurveyAnswer>,
  { Template, ...more }: Partial<StoredSurvey> = {},
) {
  // `days` counts back from the moment of loading, so the surveys keep their age whenever the
  // samples are added.
  const at = Date.now() - days * DAY;
  const given = Object.entries(answers).map(([Code, answer]) => ({ Code, ...answer }));
  // The fields given here replace the defaults of `createSurvey`, including its unanswered
  // Template. A survey with a Status counts as submitted one hour after sending; without one it
  // stays 'Pending' and has no SubmitDate. A Template in the last argument is merged over the
  // answered one, so it can add fields without losing the questions.
  createSurvey(patients.get(patientId)!.doctorId, patientId, `survey-${templateId}`, {
    kqvId: `sent-${id}`,
    at,
    SubmitDate: more.Status ? at + 3_600_000 : undefined,
    Template: { ...withAnswers(theTemplate(`survey-${templateId}`), given), ...Template },
    ...more,
  });
}

/**
 * Keys are question codes of the 'first-visit' template. 'worse' is left out because it depends on
 * option B of 'relief', while C is chosen here; the fill for C is keyed by that same label.
 */
const firstVisit: Record<string, SurveyAnswer> = {
  level: { AnswerChoice: 0 },
  sites: { AnswerChoices: ['A1', 'B1'] },
  firstSite: { AnswerChoice: 'A1' },
  since: { AnswerText: '2020-04-18' },
  allergies: { AnswerChoices: ['A'] },
  reaction: { AnswerText: '全身起皮疹，两天后消退。' },
  relief: { AnswerChoice: 'C', AnswerFills: { C: '泡温泉' }, AnswerText: '每周一次，效果能维持两天。' },
  sleep: { AnswerText: '6小时30分钟' },
  weight: { AnswerNum: 63.25 },
  age: { AnswerNum: 68 },
  files: {
    AnswerFills: {
      0: 'survey/medicine-box.jpg',
      1: 'survey/knee-film.jpg',
      2: 'survey/chart-pressure.jpg',
      3: 'survey/walk-garden.jpg',
    },
  },
};

export function addSampleSurveys() {
  addSampleTemplates();

  add('pain-today', 'wang-xiuying', 'pain-today', 0, {});
  // The scale of the patient's worries has no answer, though it is required.
  add('first-visit', 'wang-xiuying', 'first-visit', 1, firstVisit, isOpen);
  add(
    'sleep',
    'wang-xiuying',
    'sleep',
    6,
    {
      bed: { AnswerText: '22时30分' },
      slept: { AnswerText: '7小时5分钟' },
      wakes: { AnswerChoice: 'B' },
      rested: { AnswerChoice: 2 },
    },
    {
      ...isClosed,
      Result: both(['Fair sleep', '睡眠质量一般']),
      ResultDesc: both([
        'Pain disturbs the night once or twice. Look at the evening dose.',
        '夜间因疼痛醒来一两次，建议关注晚间用药。',
      ]),
      EdcRequestStatus: '1',
    },
  );
  // Option E needs a text of its own, hence the fill under E. 'missed' is A, so the follow-up
  // 'why', tied to B, has no answer.
  add(
    'side-effects',
    'zhou-guoqiang',
    'side-effects',
    2,
    { effects: { AnswerChoices: ['D', 'E'], AnswerFills: { E: '晚上口干' } }, missed: { AnswerChoice: 'A' } },
    isOpen,
  );
  add(
    'pain-range',
    'zhou-guoqiang',
    'pain-range',
    3,
    {
      any: { AnswerChoice: 'A' },
      where: { AnswerText: '右胸' },
      worst: { AnswerChoice: 7 },
      lightest: { AnswerChoice: 2 },
    },
    isOpen,
  );
  // 'tired' stays unanswered and the third dimension has no Score, so both gaps can be seen in a
  // verified survey.
  add(
    'mood',
    'ma-lihua',
    'mood',
    4,
    { joy: { AnswerChoice: 0 }, worry: { AnswerChoice: 3 } },
    {
      ...isClosed,
      Template: {
        kqvId: 'survey-mood',
        Dimensions: [
          { Name: both(['Interest', '兴趣']), Score: 3 },
          { Name: both(['Worry', '担忧']), Score: 12.5 },
          { Name: both(['Energy', '精力']) },
        ],
      },
      EdcRequestStatus: '0',
    },
  );
  add(
    'headache',
    'li-min',
    'headache-impact',
    5,
    { days: { AnswerNum: 6 }, worst: { AnswerChoice: 8 }, work: { AnswerChoice: 3 } },
    { ...isClosed, Result: { zh: '头痛对生活影响较大' }, ModelClassScore: { A: 0.72, B: 0.28 } },
  );
  // Zeros are real answers here, unlike a missing field: no headache days, 'No pain' and 'Never'.
  add(
    'headache-emma',
    'emma-whitfield',
    'headache-impact',
    8,
    { days: { AnswerNum: 0 }, worst: { AnswerChoice: 0 }, work: { AnswerChoice: 0 } },
    { ...isClosed, Result: { zh: '头痛控制良好' } },
  );
}
