/*
 * Keeps the comments on applications and turns them into the rows that the app shows. Comments are
 * stored flat, with the id of their application, so a list is found by filtering and a row needs
 * the application beside the comment to tell which side wrote it.
 */
import { randomUUID } from 'node:crypto';
import type { ApplicationComment } from '../../app/state/opportunity/application';
import type { ApplyStatusName } from '../../app/state/opportunity/opportunityTypes';
import { memberSummary, theMember } from '../people/members';
import { collection } from '../records';
import type { StoredApplication } from './applications';
import { opportunities } from './opportunities';

interface StoredComment {
  id: string;
  applicationId: string;
  memberId: string;
  text: string;
  at: number;
  /** The new status, if the comment tells of a change. */
  status?: ApplyStatusName;
}

const comments = collection<StoredComment>('application-comment');

/**
 * The optional fields are spread last, so a given time replaces the current one.
 */
export function addComment(
  applicationId: string,
  memberId: string,
  text: string,
  more: Partial<Pick<StoredComment, 'status' | 'at'>> = {},
) {
  const id = randomUUID();
  return comments.put(id, { id, applicationId, memberId, text, at: Date.now(), ...more });
}

/** The latest first. */
export const commentsOn = (applicationId: string) =>
  comments
    .filter((comment) => comment.applicationId === applicationId)
    .reverse()
    .sort((one, other) => other.at - one.at);

export function commentRow(
  { id, memberId, text, at, status }: StoredComment,
  { applicantId, opportunityId }: StoredApplication,
): ApplicationComment {
  // Whoever is not the applicant counts as the representative, so exactly one of the two flags is
  // true.
  const IsApplicant = memberId === applicantId;
  return {
    ...memberSummary(theMember(memberId)),
    kqvId: id,
    Text: text,
    EntityStatus: status,
    CreatedDate: new Date(at).toISOString(),
    IsApplicant,
    IsRep: !IsApplicant,
    Institution: opportunities.get(opportunityId)?.summary.Institution,
  };
}
