/*
 * Finds out whether an opportunity, an application, a comment or a decision has reached the
 * server, and returns what is stored there or undefined. Lists are searched among their newest 20
 * entries, with `since` shutting out older ones that look alike. Own comments are told by the user
 * id in the session. Applying and answering an offer are read from the current state, without a
 * time.
 */
import { api } from '..';
import type { NamedOption } from '../../../state/lookups/actions';
import type { ApplicationComment } from '../../../state/opportunity/application';
import type { OpportunityForm, PostedOpportunity } from '../../../state/opportunity/opportunitySummary';
import { ApplyStatus, type ApplyStatusName, StatusType } from '../../../state/opportunity/opportunityTypes';
import { session } from '../../session';
import { isSameText, isSince } from './compare';

type OfApplication = { ApplicationId: string };

const NEWEST = 20;

const mine = async (status: string) =>
  (await api.getMyOpportunities({ skip: 0, take: NEWEST, status })).Opportunities ?? [];

/** Lists tell the title only. */
async function hasContent({ kqvId: oId }: PostedOpportunity, { Content, Publish }: OpportunityForm) {
  // Drafts and published opportunities are read by different calls, so the form's choice decides
  // which one is asked.
  const detail = await (Publish ? api.getOpportunityDetails({ oId }) : api.getDraftOpportunity({ oId }));
  return isSameText(detail?.Content, Content);
}

/** A changed draft can be sent again without harm. Only a draft that was to be published is refused the second time. */
export async function opportunity(form: OpportunityForm, since: number): Promise<PostedOpportunity | undefined> {
  const { kqvId, Title, Type, Publish } = form;
  // A form with an id belongs to an existing draft. Unless it was to be published, undefined is
  // returned without asking the server.
  if (kqvId) return Publish ? published({ OpportunityId: kqvId }, since) : undefined;
  // Title, type and time narrow the list first, because each content costs another request. The
  // candidates are then read one by one until the first match.
  const found = (await mine(Publish ? StatusType.Active : StatusType.Draft)).filter(
    (one) => isSameText(one.Title, Title) && one.Type?.Name === Type && isSince(one.CreatedDate, since),
  );
  for (const one of found) if (await hasContent(one, form)) return one;
}

/**
 * The time of publishing counts here, not that of creation, since the draft may have been written
 * long before.
 */
export const published = async (
  { OpportunityId }: { OpportunityId: string },
  since: number,
): Promise<PostedOpportunity | undefined> =>
  (await mine(StatusType.Active)).find(
    ({ kqvId, PublishDate }) => kqvId === OpportunityId && isSince(PublishDate, since),
  );

export async function application({
  OpportunityId,
}: {
  OpportunityId: string;
}): Promise<{ ApplicationId?: string } | undefined> {
  // The object is returned even if it lacks an application id: that the member applied is enough.
  const known = await api.getOpportunityDetails({ oId: OpportunityId });
  return known.IApplied ? { ApplicationId: known.ApplicationId } : undefined;
}

async function ownComment(aId: string, since: number, isMeant: (comment: ApplicationComment) => boolean) {
  const newest = (await api.getApplicantComments({ aId, skip: 0, take: NEWEST })).Comments;
  return newest?.find(
    (one) => one.UserId === session.auth.currentUserId && isSince(one.CreatedDate, since) && isMeant(one),
  );
}

/**
 * A comment with a status came with a decision, so it does not count even if its words are the
 * same.
 */
export const applicationComment = (
  { ApplicationId, Text }: OfApplication & { Text: string },
  since: number,
): Promise<ApplicationComment | undefined> =>
  ownComment(ApplicationId, since, (one) => !one.EntityStatus && isSameText(one.Text, Text));

/** A colleague who also looks after the opportunity may have decided otherwise, or with other words. */
async function decision(ApplicationId: string, since: number, status: ApplyStatusName) {
  // The status alone does not tell who decided, and the comment alone does not tell whether its
  // decision still stands. So both must agree.
  const [detail, comment] = await Promise.all([
    api.getApplicationDetails({ aId: ApplicationId }),
    ownComment(ApplicationId, since, ({ EntityStatus }) => EntityStatus === status),
  ]);
  // Where the comment and the status share a field, that of the status wins, because it is spread
  // last.
  return comment && detail?.Status?.Name === status
    ? { ...detail, reply: { ...comment, ...detail.Status } }
    : undefined;
}

export async function offer(
  { ApplicationId, Note }: OfApplication & { Note?: string },
  since: number,
): Promise<(NamedOption & ApplicationComment) | undefined> {
  const made = await decision(ApplicationId, since, ApplyStatus.OfferMade);
  // No note and an empty one count as the same. If no decision was found and no note was sent, the
  // texts match, but the reply is still undefined.
  return isSameText(made?.OfferNote, Note) ? made?.reply : undefined;
}

export async function refusal(
  { ApplicationId, DeclineReason }: OfApplication & { DeclineReason: string },
  since: number,
): Promise<(NamedOption & ApplicationComment) | undefined> {
  const declined = await decision(ApplicationId, since, ApplyStatus.RepDeclined);
  // The status is not enough: an application declined for another reason is not this refusal.
  return declined?.RepDeclineReason?.Name === DeclineReason ? declined.reply : undefined;
}

/** Only the applicant answers an offer, and once. */
export async function acceptedOffer({ ApplicationId }: OfApplication): Promise<NamedOption | undefined> {
  const { Status } = await api.getApplicationDetails({ aId: ApplicationId });
  return Status?.Name === ApplyStatus.OfferAccepted ? Status : undefined;
}

/**
 * The reason is compared as well, so undefined can also mean that the offer was declined with a
 * different one.
 */
export async function declinedOffer({
  ApplicationId,
  DeclineOfferReason: reason,
}: OfApplication & { DeclineOfferReason: string }): Promise<NamedOption | undefined> {
  const { Status, DeclineOfferReason } = await api.getApplicationDetails({ aId: ApplicationId });
  return Status?.Name === ApplyStatus.OfferDeclined && DeclineOfferReason?.Name === reason ? Status : undefined;
}
