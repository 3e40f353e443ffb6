/*
 * Serves the posters of opportunities: listing, drafting, saving, publishing, recycling and
 * closing. Both ways of creating end in save, which builds the record with written, tests it with
 * isComplete when it is to be published, stores it and answers with posted. Handlers that start
 * from an id go through managed first, which refuses members who do not answer for that
 * opportunity. The shared state is the opportunities collection, and an Active record has to be
 * recycled or closed before save accepts it again.
 */
import { randomUUID } from 'node:crypto';
import type { OpportunityForm, PostedOpportunity } from '../../app/state/opportunity/opportunitySummary';
import { StatusType, TIME_LOCATION_REQUIRED_TYPES } from '../../app/state/opportunity/opportunityTypes';
import type { Account } from '../accounts/accounts';
import { acting, mayDo } from '../accounts/acting';
import { languageOf } from '../feeds/texts';
import { institutions, institutionSummary, isModerator } from '../groups/institutions';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { summaryOf } from '../people/members';
import { applicationsTo, opportunityFor, postsFor } from './applications';
import { opportunities, statusOf, type StoredOpportunity, theOpportunity } from './opportunities';

const LONGEST_TITLE = 75;
const LONGEST_CONTENT = 8000;

const toDate = (time: number | undefined) => (time === undefined ? undefined : new Date(time).toISOString());

/**
 * Records without a posterId fall back to the first moderator of their institution. The result can
 * still be missing, which is why posted reads it with optional chaining.
 */
const posterOf = ({ posterId, summary }: StoredOpportunity) =>
  summaryOf(posterId ?? institutions.get(summary.Institution?.Id)?.moderators[0]);

/**
 * Applicants without a member summary are dropped by the empty array in flatMap, so three
 * applications with one unknown applicant give two entries.
 */
function posted(account: Account, opportunity: StoredOpportunity): PostedOpportunity {
  const poster = posterOf(opportunity);
  const applicants = applicationsTo(opportunity.summary.kqvId).flatMap(
    ({ applicantId }) => summaryOf(applicantId) ?? [],
  );
  // What opportunityFor returns is spread first, so that the fields below win wherever both have
  // the same key.
  return {
    ...opportunityFor(account, opportunity),
    Status: statusOf(opportunity),
    Applicants: applicants.map(({ UserId, AvatarVersion, UserStatus }) => ({ UserId, AvatarVersion, UserStatus })),
    UserId: poster?.UserId,
    AvatarVersion: poster?.AvatarVersion,
    UserStatus: poster?.UserStatus,
    DisplayName: poster?.DisplayName,
    CreatedDate: toDate(opportunity.createdAt),
    PublishDate: toDate(opportunity.publishedAt),
  };
}

/** The opportunity, for one of those who answer for it. */
function managed(asker: MemberAsker, id: string | undefined) {
  const opportunity = theOpportunity(id);
  if (!postsFor(acting(asker).id, opportunity.summary.kqvId))
    throw new Refusal('This opportunity belongs to another institution.', '该机会由其他机构发布，您无权操作。');
  return opportunity;
}

/**
 * A title or content of blanks alone counts as missing. Country, state and both dates are demanded
 * only for the types in TIME_LOCATION_REQUIRED_TYPES. The state is tested only for being there, so
 * an empty object passes for a city without one.
 */
const isComplete = ({ summary, content, specialtyIds }: StoredOpportunity) =>
  Boolean(
    summary.Type?.Name &&
    summary.Title?.trim() &&
    content?.trim() &&
    specialtyIds?.length &&
    (!TIME_LOCATION_REQUIRED_TYPES.includes(summary.Type.Name) ||
      (summary.Country && summary.State && summary.StartDate && summary.EndDate)),
  );

const incomplete = () => new Refusal('Something is still missing before it can be published.', '请先填写完整再发布。');

const publish = (opportunity: StoredOpportunity): StoredOpportunity => ({
  ...opportunity,
  status: StatusType.Active,
  publishedAt: Date.now(),
});

/**
 * The order inside the record matters. posterId, createdAt and tagIds stand before the spread of
 * known, so an edited record keeps its own and only a new one takes these defaults. What follows
 * the spread comes from the form and replaces the old values, and the status is Draft until
 * publish changes it.
 */
function written(form: OpportunityForm, known: StoredOpportunity | undefined, posterId: string): StoredOpportunity {
  const { Title = '', Content = '', Type, StartDate, EndDate } = form;
  // The limits themselves are allowed: a title of 75 characters passes and one of 76 is refused.
  if (Title.length > LONGEST_TITLE || Content.length > LONGEST_CONTENT)
    throw new Refusal('The title or the introduction is too long.', '标题或简介过长。');
  const Institution = institutionSummary(form.RepGroupId);
  // Keeping the known id makes save replace the stored record; a new id would leave the old draft
  // beside it.
  const kqvId = known?.summary.kqvId ?? randomUUID();
  // A form without a type counts as one without a place of its own: it takes the place of the
  // institution and loses its dates.
  const hasPlace = TIME_LOCATION_REQUIRED_TYPES.includes(Type ?? '');
  // When the language of the title cannot be told, titles stays empty, so that no text is filed
  // under a language it may not be in.
  const lang = languageOf(Title);
  return {
    posterId,
    createdAt: Date.now(),
    tagIds: [],
    ...known,
    status: StatusType.Draft,
    titles: lang === 'und' ? {} : { [lang]: Title },
    content: Content,
    contentLang: languageOf(Content),
    specialtyIds: form.SpecialtyIds ?? [],
    contact: form.Contact,
    summary: {
      ...known?.summary,
      kqvId,
      Title,
      TitleLang: lang,
      Type: Type ? { Name: Type } : undefined,
      Institution,
      ...(hasPlace
        ? { Country: form.Country, State: form.State, City: form.City }
        : { Country: Institution?.Country, State: Institution?.State, City: Institution?.City }),
      StartDate: hasPlace ? toDate(StartDate) : undefined,
      EndDate: hasPlace ? toDate(EndDate) : undefined,
      Duration: hasPlace ? undefined : known?.summary.Duration,
    },
  };
}

/** A published opportunity may have applicants, so it must be taken back before it can be changed. */
function save(form: OpportunityForm, asker: MemberAsker) {
  const account = acting(asker);
  // An id in the form means an edit, so the right to manage that opportunity is checked before
  // anything is built.
  const known = form.kqvId ? managed(asker, form.kqvId) : undefined;
  // Only Active blocks a change. A closed opportunity can be saved and becomes a draft again, or
  // Active if the form asks for publishing.
  if (known && statusOf(known) === StatusType.Active)
    throw new Refusal('It has been published. Recycle it before you change it.', '该机会已发布，请先下架再修改。');
  const draft = written(form, known, account.id);
  // This comes before the put, so a refused form leaves the stored record as it was.
  if (form.Publish && !isComplete(draft)) throw incomplete();
  const saved = form.Publish ? publish(draft) : draft;
  opportunities.put(saved.summary.kqvId, saved);
  return posted(account, saved);
}

const isGlobalPoster = (account: Account) => mayDo(account, 'ManageOpportunityGlobal');

/**
 * The sort key for the poster's own list. A draft created on day 12 stands above an opportunity
 * published on day 10, and a record without either time goes last.
 */
const timeOf = ({ publishedAt, createdAt }: StoredOpportunity) => publishedAt ?? createdAt ?? 0;

/** What those do who offer opportunities. */
export const postingHandlers: Handlers = {
  getMyRepGroups(_, { account }) {
    const own = institutions.filter(({ summary }) => isModerator(account.id, summary.Id));
    return {
      Number: own.length,
      RepGroups: own.map(({ summary }) => ({ kqvId: summary.Id, GroupName: summary.Name })),
    };
  },
  getMyOpportunities({ status, ...paging }, { account }) {
    // An empty status lets every status through. Total is taken from this filtered list before
    // paging, so it counts more than the page shows.
    const own = opportunities
      .filter((one) => postsFor(account.id, one.summary.kqvId) && (!status || statusOf(one) === status))
      .sort((one, other) => timeOf(other) - timeOf(one));
    return { Opportunities: pageOf(own, paging).map((one) => posted(account, one)), Total: own.length };
  },
  getDraftOpportunity({ oId }, asker) {
    const { summary, content, specialtyIds, contact } = managed(asker, oId);
    const { kqvId, Title, Type, Institution, StartDate, EndDate } = summary;
    // For the other types written has filled in the place of the institution, so the place is left
    // out here instead of looking like something the poster entered.
    const place = TIME_LOCATION_REQUIRED_TYPES.includes(Type?.Name ?? '')
      ? { Country: summary.Country, State: summary.State, City: summary.City }
      : {};
    return {
      kqvId,
      Title,
      Type: Type?.Name,
      Institution,
      ...place,
      StartDate,
      EndDate,
      Content: content,
      SpecialtyIds: specialtyIds,
      Contact: contact,
    };
  },
  createOpportunity(form, asker) {
    // A draft may have been begun for an institution that the member no longer looks after.
    if (form.RepGroupId && !isModerator(acting(asker).id, form.RepGroupId))
      throw new Refusal('You do not represent this institution.', '您不是该机构的代表。');
    // isComplete does not look at the institution, so its absence has to be refused here. Without
    // Publish the form may still be saved as a draft.
    if (form.Publish && !form.RepGroupId) throw incomplete();
    return save(form, asker);
  },
  createGlobalOpportunity(form, asker) {
    if (!isGlobalPoster(acting(asker)))
      throw new Refusal('You cannot post for other institutions.', '您没有为其他机构发布机会的权限。');
    return save(form, asker);
  },
  publishOpportunity({ OpportunityId }, asker) {
    const known = managed(asker, OpportunityId);
    // What has been published before was complete then.
    if (!known.publishedAt && !isComplete(known)) throw incomplete();
    // Publishing again sets a new publishedAt, which moves the opportunity to the top of the
    // poster's list.
    const published = publish(known);
    opportunities.put(OpportunityId, published);
    return posted(asker.account, published);
  },
  recycleOpportunity({ OpportunityId }, asker) {
    // Called only for its refusal. Back in Draft, the opportunity can be edited through save
    // again.
    managed(asker, OpportunityId);
    opportunities.change(OpportunityId, { status: StatusType.Draft });
  },
  closeOpportunity({ OpportunityId }, asker) {
    managed(asker, OpportunityId);
    opportunities.change(OpportunityId, { status: StatusType.Closed });
  },
};
