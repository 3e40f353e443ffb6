/*
 * Answers the questions about opportunities: the feed, suggestions, details, translations, related
 * ones and the applications received. Lists start from the published opportunities, while the
 * details also find closed ones and drafts by id. What depends on the asker, such as the right to
 * edit or to apply, is worked out anew for each request from the applications and the posters.
 */
import { StatusType } from '../../app/state/opportunity/opportunityTypes';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { type Handlers, Refusal } from '../handlers';
import { specialtyEntries } from '../people/departments';
import { pageOf } from '../paging';
import { nameOfMember } from '../people/members';
import { matcher } from '../search/matching';
import { applicationRow, applicationsTo, opportunityFor, postsFor } from './applications';
import {
  canApply,
  knownOpportunity,
  opportunityTypes,
  publishedOpportunities,
  statusOf,
  type StoredOpportunity,
  theOpportunity,
} from './opportunities';

const LIST_TAKE = 20;
const SUGGESTED = 5;
const RELATED = 4;

export const opportunityHandlers: Handlers = {
  getOpportunityTypes: () => opportunityTypes,
  getOpportunityFeed({ st = '', tp, ...paging }, { account }) {
    const matches = matcher(st);
    // Both filters are optional, and an opportunity has to pass those that are given. The search
    // looks at the titles in both languages, so a Chinese word finds one written in English.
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
    const { titles, translation } = theOpportunity(OpportunityId);
    const title = titles[LangCode as 'en' | 'zh'];
    // Any language but the two of the stored titles ends here. A missing translation of the
    // content is no error and gives an empty object.
    if (!title)
      throw new Refusal(
        'The local server can only translate its own sample texts.',
        '本地服务器只能翻译自带的示例内容。',
      );
    return { TitleTranslate: { [LangCode]: title }, ContentTranslate: translation ? { [LangCode]: translation } : {} };
  },
  getOpportunityDetails({ oId }, { account }) {
    // Not theOpportunity, which would refuse a closed one.
    const opportunity = knownOpportunity(oId);
    const { content, contentLang, publishedAt, specialtyIds = [], picture } = opportunity;
    const Status = statusOf(opportunity);
    const IAmRep = postsFor(account.id, oId);
    // The application of the asker, if there is one; it rules out applying again and gives the
    // page its link to it.
    const own = applicationsTo(oId).find(({ applicantId }) => applicantId === account.id);
    const known = specialtyEntries();
    return {
      ...opportunityFor(account, opportunity),
      Status,
      Content: content,
      ContentLang: contentLang,
      PublishDate: publishedAt ? new Date(publishedAt).toISOString() : undefined,
      Specialties: known.filter(({ kqvId }) => specialtyIds.includes(kqvId)),
      IncludeAllSpecialties: known.every(({ kqvId }) => specialtyIds.includes(kqvId)),
      BackgroundImgName: picture,
      BookmarkId: bookmarkIdsOf(account.id, oId).BookmarkId,
      IAmRep,
      CanRecycle: IAmRep && Status === StatusType.Active,
      CanEdit: IAmRep && Status === StatusType.Draft,
      CanDelete: IAmRep && Status === StatusType.Draft,
      ICanApply: canApply(opportunity) && !own && !IAmRep,
      ApplicationId: own?.id,
    };
  },
  /** Those with the most topics in common come first. */
  getRelatedOpportunities({ oId }) {
    const { tagIds, summary } = knownOpportunity(oId);
    // One point for each shared topic and one for the same type: two shared topics and the same
    // type give 3. The type alone is enough to be related.
    const nearness = (other: StoredOpportunity) =>
      other.tagIds.filter((id) => tagIds.includes(id)).length + Number(other.summary.Type?.Name === summary.Type?.Name);
    const found = publishedOpportunities((other) => other.summary.kqvId !== oId && nearness(other) > 0)
      .sort((one, other) => nearness(other) - nearness(one))
      .slice(0, RELATED);
    return { Opportunities: found.map((one) => one.summary), Total: found.length };
  },

  /** Who applied is the business of those who offer the opportunity alone. */
  getApplicationsByOpportunity({ oId, st = '', ...paging }, { account }) {
    // Others get an empty list rather than a refusal, so the page still loads for them.
    if (!postsFor(account.id, oId)) return { Applications: [], Total: 0 };
    const matches = matcher(st);
    // The search goes by the name of the applicant; blanks alone count as no search.
    const found = applicationsTo(oId).filter(({ applicantId }) => !st.trim() || matches(nameOfMember(applicantId)));
    return {
      Applications: pageOf(found, paging).map((application) => applicationRow(application, 'poster')),
      Total: found.length,
    };
  },
};
