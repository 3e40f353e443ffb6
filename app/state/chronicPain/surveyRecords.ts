import type { NameByLanguage } from '../../services/translations/byLanguage';

/** Compared as text, apart from what another question depends on. */
export type ChoiceLabel = string | number;

export interface SurveyChoice {
  Label: ChoiceLabel;
  Text?: NameByLanguage | string;
  SubChoices?: SurveyChoice[];
  WhetherToFillInTheBlank?: boolean;
  FillInTheBlanksIsRequired?: boolean;
}

/** Hours and minutes as they are typed. */
export type TypedTime = Record<'hours' | 'minutes', string>;

/** What a patient answered. Each kind of question uses one of these fields. */
export interface SurveyAnswer {
  AnswerChoice?: ChoiceLabel | null;
  AnswerChoices?: ChoiceLabel[] | null;
  AnswerText?: string | null;
  /** A text while the doctor types it. */
  AnswerNum?: number | string | null;
  /** What was filled in, by the choice's label, or the addresses of pictures. */
  AnswerFills?: Record<string, string> | null;
  /** Stands in place of the text while the doctor types, and is never sent. */
  typedTime?: TypedTime;
}

export interface SurveyQuestion extends SurveyAnswer {
  /** Conditional questions point to it. */
  Code?: string | number | null;
  QuestionType?: string;
  QuestionStyle?: string;
  AnswerType?: string;
  QuestionText?: NameByLanguage | string;
  Required?: boolean;
  /** Above 1 inside a section. */
  Level?: number | string;
  /** Empty: always shown. "option": shown below a choice. Anything else: shown when a choice was made. */
  QuestionPosition?: string;
  RefQuestionCode?: string | number;
  RefOptionLabel?: ChoiceLabel | null;
  AllowEnterTextLabel?: string;
  /** The labels that exclude every other choice, joined by commas. */
  Exclusive?: string;
  AutoAnswer?: boolean;
  Image?: string;
  image?: string;
  AnswerUnit?: string;
  Choices?: SurveyChoice[];
}

export interface TemplateCard {
  Questions?: SurveyQuestion[];
}

export interface SurveyDimension {
  Name?: NameByLanguage;
  Score?: number;
}

export interface SurveyTemplate {
  kqvId: string;
  Title?: NameByLanguage;
  Description?: NameByLanguage;
  TemplateCode?: number;
  Questions?: SurveyQuestion[];
  Cards?: TemplateCard[];
  Dimensions?: SurveyDimension[];
}

/** A survey that was sent to a patient; the questions of its template's cards hold the answers. */
export interface CareSurvey {
  kqvId: string;
  Template?: SurveyTemplate;
  Patient?: { PatientId?: string };
  /** "Submitted" once the patient has filled it in. */
  Status?: string;
  /** "Pending" while the doctor may still correct the answers. */
  DoctorVerifyStatus?: string;
  Result?: NameByLanguage;
  ResultDesc?: NameByLanguage;
  ModelClassScore?: Record<string, number>;
  SubmitDate?: number | string;
  /** "1" once the study has it, "0" when it could not be handed over. */
  EdcRequestStatus?: string;
}

export interface SurveyAnswerItem extends SurveyAnswer {
  Code?: string | number | null;
}
