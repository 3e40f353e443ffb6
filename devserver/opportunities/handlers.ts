import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { opportunities, opportunityTypes } from './opportunities';

const LIST_TAKE = 20;
const SUGGESTED = 5;

export const opportunityHandlers: Handlers = {
  getOpportunityTypes: () => opportunityTypes,
  getOpportunitySuggests: () =>
    opportunities
      .all()
      .slice(0, SUGGESTED)
      .map(({ summary }) => summary),
  getOpportunitiesByTagId({ tId, ...paging }) {
    const found = opportunities.filter(({ tagIds }) => tagIds.includes(tId));
    return { Opportunities: pageOf(found, paging, LIST_TAKE).map(({ summary }) => summary), Total: found.length };
  },
  opportunityTranslate({ OpportunityId, LangCode }) {
    const title = opportunities.get(OpportunityId)?.titles[LangCode as 'en' | 'zh'];
    if (!title) throw new Refusal('The local server can only translate its own sample texts.');
    return { TitleTranslate: { [LangCode]: title } };
  },
};
