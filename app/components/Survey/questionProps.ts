import type { SurveyAnswer } from '../../state/chronicPain/surveyRecords';
import type { QuestionPlace, ShownQuestion } from './surveyRules';

/** How a survey is looked at. */
export interface SurveyMode {
  /** The patient has filled it in, and nobody changes it any more. */
  submitted: boolean;
  /** A template, which nobody has answered. */
  isNormal: boolean;
  disabled: boolean;
}

/** What every kind of question is drawn with. */
export interface QuestionProps extends SurveyMode {
  data: ShownQuestion;
  ordinal?: number;
  /** What kind of question it is, in words. */
  questionType: string;
  /** Gets the whole new answer. */
  onChange: (answer: SurveyAnswer) => void;
}

export type StoreAnswer = (place: QuestionPlace, answer: SurveyAnswer) => void;
