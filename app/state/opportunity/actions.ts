import { action, createRequestTypes } from '../requests';
import type { OpportunitySummary } from './opportunitySummary';

/** The translated texts of an opportunity, by language. */
export interface OpportunityTranslation {
  TitleTranslate?: Record<string, string>;
  ContentTranslate?: Record<string, string>;
}
type TranslationQuery = { OpportunityId: string; LangCode: string };

export const NEW_APPLICANT_COMMENT = createRequestTypes<{ data: object }>('NEW_APPLICANT_COMMENT');
export const GET_OPPORTUNITY_SUGGEST = createRequestTypes<object, { list: OpportunitySummary[] }>(
  'GET_OPPORTUNITY_SUGGEST',
);
export const OPPORTUNITY_TRANSLATE = createRequestTypes<
  { params: TranslationQuery },
  { item: OpportunityTranslation; OpportunityId: string }
>('OPPORTUNITY_TRANSLATE');

export const newApplicantComments = (data: object) => action(NEW_APPLICANT_COMMENT.REQUEST, { data });
export const getOpportunitySuggests = () => action(GET_OPPORTUNITY_SUGGEST.REQUEST);
export const opportunityTranslate = (params: TranslationQuery) => action(OPPORTUNITY_TRANSLATE.REQUEST, { params });
