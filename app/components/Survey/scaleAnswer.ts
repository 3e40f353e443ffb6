import type { SurveyQuestion } from '../../state/chronicPain/surveyRecords';

/** Of a scale the answer is the label of a point. The point's number tells it where there is no such label. */
export function pointOf({ AnswerChoice, Choices }: SurveyQuestion) {
  if (AnswerChoice === undefined || AnswerChoice === null || AnswerChoice === '') return undefined;
  const index = (Choices ?? []).findIndex(({ Label }) => String(Label) === String(AnswerChoice));
  const point = index >= 0 ? index : Number(AnswerChoice);
  return Number.isFinite(point) ? point : undefined;
}

export const labelOf = ({ Choices }: SurveyQuestion, point: number) => Choices?.[point]?.Label ?? point;
