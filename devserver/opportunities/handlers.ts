import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { nameOfMember } from '../people/members';
import { matcher } from '../search/matching';
import { applicationRow, applicationsTo, opportunityFor, postsFor } from './applications';
import { opportunities, opportunityTypes, publishedOpportunities } from './opportunities';

const LIST_TAKE = 20;
const SUGGESTED = 5;

export const opportunityHandlers: Handlers = {
  getOpportunityTypes: () => opportunityTypes,
  getOpportunityFeed({ st = '', tp, ...paging }, { account }) {
    const matches = matcher(st);
    const found = publishedOpportunities(
      ({ titles, summary: { Type, Institution } }) =>
        (!tp || Type?.Name === tp) && (!st.trim() || matches(titles, Institution?.Name)),
    );
    return {
      Opportunities: pageOf(found, paging).map((opportunity) => opportunityFor(account, opportunity)),
      Total: found.length,
    };
  },
  getOpportunitySuggests: () =>
    publishedOpportunities()
      .slice(0, SUGGESTED)
      .map(({ summary }) => summary),
  getOpportunitiesByTagId({ tId, ...paging }) {
    const found = publishedOpportunities(({ tagIds }) => tagIds.includes(tId));
    return { Opportunities: pageOf(found, paging, LIST_TAKE).map(({ summary }) => summary), Total: found.length };
  },
  opportunityTranslate({ OpportunityId, LangCode }) {
    const title = opportunities.get(OpportunityId)?.titles[LangCode as 'en' | 'zh'];
    if (!title)
      throw new Refusal(
        'The local server can only translate its own sample texts.',
        '本地服务器只能翻译自带的示例内容。',
      );
    return { TitleTranslate: { [LangCode]: title } };
  },

  /** Who applied is the business of those who offer the opportunity alone. */
  getApplicationsByOpportunity({ oId, st = '', ...paging }, { account }) {
    if (!postsFor(account.id, oId)) return { Applications: [], Total: 0 };
    const matches = matcher(st);
    const found = applicationsTo(oId).filter(({ applicantId }) => !st.trim() || matches(nameOfMember(applicantId)));
    return {
      Applications: pageOf(found, paging).map((application) => applicationRow(application, 'poster')),
      Total: found.length,
    };
  },
};
