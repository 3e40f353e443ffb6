/*
 * Maps each kind of question to the component that draws it and the caption that names it. The
 * Record type makes the compiler demand an entry for each kind but Section, so a kind added to
 * QUESTION_KIND_MAP must be added here too.
 */
import type { ComponentType } from 'react';
import type { TextKey } from '../../services/translations';
import type { QuestionKind } from './questionKinds';
import type { QuestionProps } from './questionProps';
import { SurveyGeneralScale } from './SurveyGeneralScale';
import { SurveyGroup } from './SurveyGroup';
import { SurveyImageUpload } from './SurveyImageUpload';
import { SurveyInput } from './SurveyInput';
import { SurveyLimit } from './SurveyLimit';
import { SurveyNumber } from './SurveyNumber';
import { SurveyPainScale } from './SurveyPainScale';

interface AnswerInput {
  Input: ComponentType<QuestionProps>;
  /**
   * A key and not a finished text: this table is built once on loading, so a translated string
   * would not follow a change of language.
   */
  caption: TextKey;
}

const single: AnswerInput = { Input: SurveyGroup, caption: 'survey.single' };
/**
 * Same component as for single. SurveyGroup gets no word of which entry was used and works from
 * the question's data; only the caption differs.
 */
const multiple: AnswerInput = { Input: SurveyGroup, caption: 'survey.multiple' };
const time: AnswerInput = { Input: SurveyLimit, caption: 'survey.text' };

/** How each kind of question is answered; a section's heading is not. */
export const ANSWER_INPUTS: Record<Exclude<QuestionKind, 'Section'>, AnswerInput> = {
  SingleChoice: single,
  MultipleChoice: multiple,
  SingleSubChoice: single,
  MultipleSubChoice: multiple,
  MultipleChoiceFill: multiple,
  GeneralScale: { Input: SurveyGeneralScale, caption: 'survey.single' },
  PainScale: { Input: SurveyPainScale, caption: 'survey.single' },
  Text: { Input: SurveyInput, caption: 'survey.text' },
  FillInBlank: { Input: SurveyNumber, caption: 'survey.text' },
  HourMinutesChoice: time,
  MinHourMinutesChoice: time,
  ImageUpload: { Input: SurveyImageUpload, caption: 'survey.text' },
};
