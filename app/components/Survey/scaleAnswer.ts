import type { SurveyQuestion } from '../../state/chronicPain/surveyRecords';

/**
 * The answer to a scale is the label of a point. If no point has that label, the answer is read as the point's number.
 */
export function pointOf({ AnswerChoice, Choices }: SurveyQuestion) {
  if (AnswerChoice === undefined || AnswerChoice === null || AnswerChoice === '') return undefined;
  const index = (Choices ?? []).findIndex(({ Label }) => String(Label) === String(AnswerChoice));
  const point = index >= 0 ? index : Number(AnswerChoice);
  return Number.isFinite(point) ? point : undefined;
}

export const labelOf = ({ Choices }: SurveyQuestion, point: number) => Choices?.[point]?.Label ?? point;
