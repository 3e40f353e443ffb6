/*
 * Serves both sides of an application: lists, details, comments, offers and answers. An operation
 * on one application first finds out on which side the asker stands, and refuses strangers. A
 * decision then passes through decide, which checks the side and the current status before it
 * stores the new one, and ends with tell, which raises the unread count of the other side and
 * notifies its members. The stored application is the state they share, so notes and reasons are
 * checked before the status changes.
 */
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { ApplicationDetail } from '../../app/state/opportunity/application';
import { ApplyStatus, type ApplyStatusName } from '../../app/state/opportunity/opportunityTypes';
import { accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { writtenText } from '../feeds/texts';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { addAlert } from '../notifications/alerts';
import { pageOf } from '../paging';
import { nameOfMember } from '../people/members';
import { push } from '../realtime/connections';
import { addComment, commentRow, commentsOn } from './applicationComments';
import {
  applicationRow,
  applications,
  applyStatuses,
  postersOf,
  type Reason,
  receivedBy,
  sentBy,
  type Side,
  sideOf,
  type StoredApplication,
  unreadNumbers,
} from './applications';
import { declineOfferReasons, declineReasons, reasonOf } from './declineReasons';
import { opportunities } from './opportunities';

const LONGEST_COMMENT = 200;
const LONGEST_NOTE = 1000;
/**
 * The poster can decide only from these two. Having looked at an application, which moves it from
 * New to InProgress, does not take that choice away.
 */
const OPEN: ApplyStatusName[] = [ApplyStatus.New, ApplyStatus.InProgress];
/**
 * No more comments after a refusal by either side. OfferMade and OfferAccepted are left out, so
 * the two can go on writing after an invitation.
 */
const CLOSED: ApplyStatusName[] = [ApplyStatus.RepDeclined, ApplyStatus.OfferDeclined];

const statusRecord = (status: ApplyStatusName) => ({ Name: status, DisplayText: applyStatuses[status] });

/** The application, and on which side of it the asker is. For anybody else it does not exist. */
function followed(asker: MemberAsker, id: string) {
  const application = applications.get(id);
  const side = application && sideOf(acting(asker).id, application);
  // An unknown id and an application of other people get the same answer, so a stranger does not
  // learn which ids exist.
  if (!side) throw new Refusal('This application does not exist any more.', '该申请已不存在。');
  return { application, side };
}

/**
 * Only the count of the given side drops to zero; the other side keeps its own. The counts are
 * spread after the other fields and win over them. The application must be in the collection,
 * which holds after followed has found it.
 */
function markRead({ id, unread }: StoredApplication, side: Side, fields: Partial<StoredApplication> = {}) {
  return applications.change(id, { ...fields, unread: { ...unread, [side]: 0 } })!;
}

/** Tells the other side of an application what has happened. */
export function tell(
  application: StoredApplication,
  from: Side,
  Type: string,
  alert?: (title: NameByLanguage) => NameByLanguage,
) {
  const { id, applicantId, opportunityId } = application;
  const to: Side = from === 'poster' ? 'applicant' : 'poster';
  // The counts are read from the collection again, because the application passed in may come from
  // before the last change.
  const unread = applications.get(id)!.unread;
  // One count serves the whole side: with three posters, a new comment raises it by one, not by
  // three, and the first of them to look clears it for all.
  applications.change(id, { unread: { ...unread, [to]: unread[to] + 1 } });
  for (const memberId of to === 'applicant' ? [applicantId] : postersOf(opportunityId)) {
    const member = accounts.get(memberId);
    // A poster who is also the applicant is skipped, since sideOf treats that member as the
    // applicant, who would otherwise be told of their own step. Ids without an account are passed
    // over.
    if (!member || (to === 'poster' && memberId === applicantId)) continue;
    // Without a text there is no entry among the alerts, only the push below. Ordinary comments
    // use it that way.
    if (alert) {
      // The title is in one language only, the one it was written in, and stands in both texts. A
      // missing opportunity leaves it empty.
      const { Title: title = '' } = opportunities.get(opportunityId)?.summary ?? {};
      const Content = alert({ en: title, zh: title });
      addAlert(memberId, { EntityType: 'Application', EntityId: id, NotificationTypeName: Type, Content });
    }
    push(member, { Type, ApplicationId: id });
  }
}

/**
 * Who may take the step, the statuses in which it is allowed, and the status it leads to.
 */
interface Step {
  by: Side;
  from: ApplyStatusName[];
  to: ApplyStatusName;
}

/** Changes the status of an application. This fails when somebody else has decided already. */
function decide(asker: MemberAsker, id: string, { by, from, to }: Step, fields: Partial<StoredApplication> = {}) {
  const { application, side } = followed(asker, id);
  if (side !== by) throw new Refusal('The other side decides this.', '该操作由对方决定。');
  // This keeps a decision from being taken twice: once an offer is accepted, the status is no
  // longer OfferMade, and a second answer from another window is refused.
  if (!from.includes(application.status))
    throw new Refusal('This application has been answered already.', '该申请已经处理过了。');
  // The status comes last, so the extra fields cannot replace it.
  return applications.change(id, { ...fields, status: to })!;
}

function noteOf(text = '') {
  // The length is measured before trimming, so blanks at the ends count. Exactly 1000 characters
  // still pass, and a missing note becomes an empty one.
  if (text.length > LONGEST_NOTE)
    throw new Refusal(`Please keep it below ${LONGEST_NOTE} characters.`, `请不要超过 ${LONGEST_NOTE} 个字符。`);
  return text.trim();
}

/** A comment on a change of status. The reply carries the new status as well. */
function statusComment(asker: MemberAsker, application: StoredApplication, text: string) {
  const { status } = application;
  // The status is stored with the comment, so the list of comments still shows what was decided at
  // that point.
  const comment = commentRow(addComment(application.id, asker.account.id, text, { status }), application);
  return { ...comment, ...statusRecord(status) };
}

function reasonFields(reason: Reason | undefined, reasons: typeof declineReasons) {
  // Only the name of the reason is stored; its texts are looked up here. Without a reason both
  // fields stay undefined.
  return { reason: reason && reasons.find(({ Name }) => Name === reason.name), note: reason?.note };
}

function detailOf(application: StoredApplication, side: Side): ApplicationDetail {
  // These four are taken out of the row because the details carry them under other names, and the
  // type as its bare name.
  const { OpportunityType, OpportunityCountry, OpportunityState, OpportunityCity, ...row } = applicationRow(
    application,
    side,
  );
  // Both sides store their reason in the same field, so the status tells whose list it belongs to.
  // Any status other than RepDeclined takes the second branch, where the fields stay undefined
  // unless the applicant declined.
  const declined = application.status === ApplyStatus.RepDeclined;
  const { reason, note } = reasonFields(application.reason, declined ? declineReasons : declineOfferReasons);
  return {
    ...row,
    IAmRep: side === 'poster',
    OpportunityType: OpportunityType?.Name,
    Country: OpportunityCountry,
    State: OpportunityState,
    City: OpportunityCity,
    OfferNote: application.offerNote,
    ...(declined
      ? { RepDeclineReason: reason, RepDeclineNote: note }
      : { DeclineOfferReason: reason, DeclineOfferNote: note }),
  };
}

const pageOfRows = (found: StoredApplication[], side: Side, { status, ...paging }: { status?: string }) => {
  // Filtered before paging, so Total counts all matches and not just those on the page.
  const matching = found.filter((application) => !status || application.status === status);
  return { Applications: pageOf(matching, paging).map((one) => applicationRow(one, side)), Total: matching.length };
};

/** The operations of applicants, and of those who answer them. */
export const applicationHandlers: Handlers = {
  getOutbounds: (query, { account }) => pageOfRows(sentBy(account.id), 'applicant', query),
  getInbounds: (query, { account }) => pageOfRows(receivedBy(account.id), 'poster', query),
  getInboundUnreadNumber: (_, { account }) => unreadNumbers(receivedBy(account.id), 'poster'),
  getOutboundUnreadNumber: (_, { account }) => unreadNumbers(sentBy(account.id), 'applicant'),
  getMySendApplicationNum: (_, { account }) => ({ MySendApplicationNum: sentBy(account.id).length }),

  getApplicationDetails({ aId }, asker) {
    const { application, side } = followed(asker, aId);
    // Opening a new application as poster takes it up: New becomes InProgress. The applicant may
    // look as often as they like without changing the status.
    const isTakenUp = side === 'poster' && application.status === ApplyStatus.New;
    // The details are built from what markRead returns, not from the application found before, so
    // that they show the cleared count and the new status.
    return detailOf(markRead(application, side, isTakenUp ? { status: ApplyStatus.InProgress } : {}), side);
  },
  getApplicantComments({ aId, ...paging }, asker) {
    const { application } = followed(asker, aId);
    const found = commentsOn(aId);
    return { Comments: pageOf(found, paging).map((comment) => commentRow(comment, application)), Total: found.length };
  },
  getLastCommentsAndClearUnreadNum({ aId, lastReadDate }, asker) {
    const { application, side } = followed(asker, aId);
    markRead(application, side);
    // Without a date everything is later than 0, so all comments come back. A date that cannot be
    // parsed gives NaN, and then no comment passes the comparison.
    const since = lastReadDate ? Date.parse(lastReadDate) : 0;
    // Strictly later: a comment from the very moment of the last one read is not sent again.
    const later = commentsOn(aId).filter(({ at }) => at > since);
    return { Comments: later.map((comment) => commentRow(comment, application)) };
  },
  addApplicantComment({ ApplicationId, Text }, asker) {
    const { application, side } = followed(asker, ApplicationId);
    if (CLOSED.includes(application.status))
      throw new Refusal('This application has been answered already.', '该申请已经处理过了。');
    const { text } = writtenText(Text, LONGEST_COMMENT);
    const comment = addComment(ApplicationId, asker.account.id, text);
    // The direction is seen from the receiver: what the applicant writes is inbound for the
    // poster.
    const isInbound = side === 'applicant';
    tell(
      application,
      side,
      isInbound ? MESSAGE_TYPE.INBOUND_APPLICATION_COMMENT : MESSAGE_TYPE.OUTBOUND_APPLICATION_COMMENT,
    );
    return commentRow(comment, application);
  },

  getDeclineReasons: () => declineReasons,
  getDeclineOfferReasons: () => declineOfferReasons,
  makeOffer({ ApplicationId, Note }, asker) {
    // Checked before decide, so a note that is too long is refused while the application is still
    // open.
    const offerNote = noteOf(Note);
    const offered = decide(
      asker,
      ApplicationId,
      { by: 'poster', from: OPEN, to: ApplyStatus.OfferMade },
      { offerNote },
    );
    const comment = statusComment(asker, offered, offerNote);
    tell(offered, 'poster', MESSAGE_TYPE.MAKE_OFFER, ({ en, zh }) => ({
      en: `You have been invited: ${en}`,
      zh: `你收到了邀请：${zh}`,
    }));
    return comment;
  },
  repDecline({ ApplicationId, DeclineReason, Note }, asker) {
    // Like the note, the reason is checked first; an unknown one leaves the status as it was.
    const reason = reasonOf(declineReasons, DeclineReason, noteOf(Note));
    const declined = decide(
      asker,
      ApplicationId,
      { by: 'poster', from: OPEN, to: ApplyStatus.RepDeclined },
      { reason },
    );
    // This cannot miss, since reasonOf has refused names that are not in the list.
    const { DisplayText } = declineReasons.find(({ Name }) => Name === DeclineReason)!;
    // The applicant reads the note if there is one, else the text of the reason in the language of
    // the asker. For "Papers" the note is empty, so an English asker leaves "Documents are
    // missing".
    const comment = statusComment(asker, declined, reason.note || (DisplayText[asker.language] ?? ''));
    tell(declined, 'poster', MESSAGE_TYPE.DECLINE_REP, ({ en, zh }) => ({
      en: `Your application was declined: ${en}`,
      zh: `你的申请未通过：${zh}`,
    }));
    return comment;
  },
  acceptOffer({ ApplicationId }, asker) {
    const from = [ApplyStatus.OfferMade];
    // Only an open invitation can be accepted, and only by the applicant.
    const accepted = decide(asker, ApplicationId, { by: 'applicant', from, to: ApplyStatus.OfferAccepted });
    const name = nameOfMember(asker.account.id);
    tell(accepted, 'applicant', MESSAGE_TYPE.ACCEPT_OFFER, ({ en, zh }) => ({
      en: `${name?.en} has accepted your invitation: ${en}`,
      zh: `${name?.zh}接受了你的邀请：${zh}`,
    }));
    return statusRecord(accepted.status);
  },
  declineOffer({ ApplicationId, DeclineOfferReason, Note }, asker) {
    const reason = reasonOf(declineOfferReasons, DeclineOfferReason, noteOf(Note));
    const from = [ApplyStatus.OfferMade];
    // The reason is kept on the application alone; unlike a refusal by the poster, this adds no
    // comment.
    const declined = decide(asker, ApplicationId, { by: 'applicant', from, to: ApplyStatus.OfferDeclined }, { reason });
    const name = nameOfMember(asker.account.id);
    tell(declined, 'applicant', MESSAGE_TYPE.DECLINE_OFFER, ({ en, zh }) => ({
      en: `${name?.en} has declined your invitation: ${en}`,
      zh: `${name?.zh}婉拒了你的邀请：${zh}`,
    }));
    return statusRecord(declined.status);
  },
};
