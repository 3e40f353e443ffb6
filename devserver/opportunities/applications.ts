/*
 * Holds the applications and answers who stands on which side of them. The side is not stored but
 * worked out from the applicant, the moderators of the institution and the poster of the
 * opportunity, so it follows changes there. Lists, rows and unread counts build on that side.
 * Opportunities are looked up by id for each row, and a missing one leaves its fields undefined.
 */
import type { Application, UnreadNumbers } from '../../app/state/opportunity/application';
import type { OpportunitySummary } from '../../app/state/opportunity/opportunitySummary';
import type { ApplyStatusName } from '../../app/state/opportunity/opportunityTypes';
import type { Account } from '../accounts/accounts';
import { institutions } from '../groups/institutions';
import { memberSummary, theMember } from '../people/members';
import { collection } from '../records';
import { opportunities, opportunityTypes, type StoredOpportunity } from './opportunities';

/** Those who applied, and those who look after the institution that offers the opportunity. */
export type Side = 'applicant' | 'poster';

export interface StoredApplication {
  id: string;
  opportunityId: string;
  applicantId: string;
  status: ApplyStatusName;
  /**
   * The time of submission in milliseconds; the lists are sorted by it, so later changes of status
   * do not move an application up.
   */
  at: number;
  /** What happened to it since each side last looked. */
  unread: Record<Side, number>;
  offerNote?: string;
  /** Why either side declined. */
  reason?: Reason;
}
export interface Reason {
  name: string;
  note: string;
}

export const applications = collection<StoredApplication>('application');

/**
 * The type asks for a text for each status, so a new status does not compile until it is added
 * here. The keys also serve unreadNumbers as the list of statuses.
 */
export const applyStatuses: Record<ApplyStatusName, { en: string; zh: string }> = {
  New: { en: 'New', zh: '新申请' },
  InProgress: { en: 'In Progress', zh: '沟通中' },
  OfferMade: { en: 'Invited', zh: '已邀请' },
  RepDeclined: { en: 'Declined', zh: '未通过' },
  OfferDeclined: { en: 'Invitation Declined', zh: '已婉拒' },
  OfferAccepted: { en: 'Accepted', zh: '已接受' },
};

/**
 * This sorts the given array in place. The callers hand over the result of a filter, not a list
 * that others hold.
 */
const latestFirst = (found: StoredApplication[]) => found.sort((one, other) => other.at - one.at);

/** Those who answer for it: whoever looks after its institution, and whoever posted it for another one. */
export function postersOf(opportunityId: string) {
  // An unknown opportunity falls back to an empty object and ends in an empty list, so nobody
  // counts as its poster.
  const { summary, posterId } = opportunities.get(opportunityId) ?? {};
  return [
    ...new Set([...(institutions.get(summary?.Institution?.Id)?.moderators ?? []), ...(posterId ? [posterId] : [])]),
  ];
}
export const postsFor = (accountId: string, opportunityId: string) => postersOf(opportunityId).includes(accountId);

export function sideOf(accountId: string, { applicantId, opportunityId }: StoredApplication): Side | undefined {
  // The applicant is checked first: a moderator who applied to their own institution is the
  // applicant here, and receivedBy leaves that application out for them.
  if (applicantId === accountId) return 'applicant';
  return postsFor(accountId, opportunityId) ? 'poster' : undefined;
}

export const applicationsTo = (opportunityId: string) =>
  latestFirst(applications.filter((application) => application.opportunityId === opportunityId));
export const sentBy = (accountId: string) =>
  latestFirst(applications.filter(({ applicantId }) => applicantId === accountId));
export const receivedBy = (accountId: string) =>
  latestFirst(applications.filter((application) => sideOf(accountId, application) === 'poster'));

/**
 * The same application gives different rows to the two sides, since UnreadNum is the count of the
 * side that asks.
 */
export function applicationRow(application: StoredApplication, side: Side): Application {
  const { id, opportunityId, applicantId, status, at, unread } = application;
  const applicant = memberSummary(theMember(applicantId));
  const opportunity = opportunities.get(opportunityId)?.summary;
  return {
    kqvId: id,
    Status: { Name: status, DisplayText: applyStatuses[status] },
    UnreadNum: unread[side],
    SubmitDate: new Date(at).toISOString(),
    Applicant: { ...applicant, Status: applicant.UserStatus },
    OpportunityId: opportunityId,
    OpportunityTitle: opportunity?.Title,
    TitleLang: opportunity?.TitleLang,
    OpportunityType: opportunityTypes.find(({ Name }) => Name === opportunity?.Type?.Name),
    OpportunityInstitution: opportunity?.Institution,
    OpportunityCountry: opportunity?.Country,
    OpportunityState: opportunity?.State,
    OpportunityCity: opportunity?.City,
    OpportunityStartDate: opportunity?.StartDate,
    OpportunityEndDate: opportunity?.EndDate,
  };
}

/** In all, and by the status of the applications. */
export function unreadNumbers(found: StoredApplication[], side: Side): UnreadNumbers {
  const numbers: UnreadNumbers = { Total: 0 };
  // Each status starts at 0, so the app finds a number even where there are no applications. With
  // 2 unread on a New one and 1 on an InProgress one, Total is 3, New 2, InProgress 1 and the
  // others 0.
  for (const status of Object.keys(applyStatuses)) numbers[status] = 0;
  for (const { status, unread } of found) {
    numbers.Total += unread[side];
    numbers[status] = (numbers[status] ?? 0) + unread[side];
  }
  return numbers;
}

/** An opportunity as a member sees it in a list. */
export const opportunityFor = ({ id }: Account, { summary }: StoredOpportunity): OpportunitySummary => {
  // Fetched once for both the count and the check below. Declined applications count as well.
  const received = applicationsTo(summary.kqvId);
  return {
    ...summary,
    ApplicantCount: received.length,
    IApplied: received.some(({ applicantId }) => applicantId === id),
  };
};
