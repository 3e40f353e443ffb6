/*
 * Fills the applications collection with samples and gives them their messages. Each row becomes
 * one application whose id comes from its position, with the note and reason that fit its status.
 * If the opportunity has a poster, the prepared thread and the text of the offer follow as
 * comments. The threads in sampleComments are keyed by these ids, so inserting or moving a row
 * attaches them to other applications.
 */
import type { ApplyStatusName } from '../../app/state/opportunity/opportunityTypes';
import { DAY } from '../../app/utils/timeSpans';
import { addComment } from './applicationComments';
import { applications, postersOf, type StoredApplication } from './applications';
import { addSampleComments } from './sampleComments';

/**
 * The last two are unread counts and default to 0. A row that ends in 6, 0, 2 was sent six days
 * ago, with nothing new for the applicant and two messages new for the poster.
 */
type Row = [
  opportunityId: string,
  applicantId: string,
  status: ApplyStatusName,
  daysAgo: number,
  newForApplicant?: number,
  newForPoster?: number,
];

/** The first one is the one that an alert leads to. */
const rows: Row[] = [
  ['opportunity-observership', 'lin-yue', 'OfferMade', 9, 1],
  ['opportunity-research-summer', 'lin-yue', 'InProgress', 14, 2],
  ['opportunity-leaflets', 'lin-yue', 'OfferAccepted', 31],
  ['opportunity-evening-talk', 'lin-yue', 'New', 2],
  ['opportunity-rehab-visit', 'lin-yue', 'RepDeclined', 40],
  ['opportunity-observership', 'tang-xiaoyu', 'OfferDeclined', 22, 0, 1],
  ['opportunity-observership', 'chen-wei', 'InProgress', 6, 0, 2],

  ['opportunity-spring-meeting', 'tang-xiaoyu', 'New', 1, 0, 1],
  ['opportunity-spring-meeting', 'zhao-lei', 'New', 1, 0, 1],
  ['opportunity-spring-meeting', 'he-zhiyuan', 'New', 2, 0, 1],
  ['opportunity-spring-meeting', 'fang-qing', 'InProgress', 3, 0, 3],
  ['opportunity-spring-meeting', 'jiang-hao', 'InProgress', 4],
  ['opportunity-spring-meeting', 'su-man', 'OfferMade', 6, 1],
  ['opportunity-spring-meeting', 'ye-zhiqiu', 'OfferMade', 7, 1],
  ['opportunity-spring-meeting', 'luo-cheng', 'OfferAccepted', 8, 0, 1],
  ['opportunity-spring-meeting', 'claire-moreau', 'OfferAccepted', 9],
  ['opportunity-spring-meeting', 'peng-sisi', 'OfferAccepted', 11],
  ['opportunity-spring-meeting', 'xu-jiahe', 'OfferDeclined', 12],
  ['opportunity-spring-meeting', 'cao-ming', 'RepDeclined', 13],
  ['opportunity-spring-meeting', 'chen-wei', 'New', 0, 0, 1],
];

const OFFER_NOTE =
  'Dear colleague,\n\nWe are glad to invite you. You will be with us from the first handover in the morning to the last round, with a desk of your own and a tutor who speaks both languages.\n\nPlease tell us within two weeks whether you can come, and bring your certificate of vaccination. We help with rooms near the clinic.';

/** What each side has said to the other when it was decided. */
function decisionOf(status: ApplyStatusName): Partial<StoredApplication> {
  // A refusal by the poster has a reason but no offer. An offer that was declined keeps its note
  // beside the reason, because it was made before it was turned down.
  if (status === 'RepDeclined') return { reason: { name: 'NoPlaces', note: '' } };
  const declined = { name: 'Other', note: '那一周正好轮到我值夜班，很遗憾，希望明年还有机会。' };
  if (status === 'OfferDeclined') return { offerNote: OFFER_NOTE, reason: declined };
  // New and InProgress have no decision yet; OfferMade and OfferAccepted both carry the note of
  // the offer.
  return status === 'New' || status === 'InProgress' ? {} : { offerNote: OFFER_NOTE };
}

export function addSampleApplications() {
  rows.forEach(([opportunityId, applicantId, status, daysAgo, applicant = 0, poster = 0], index) => {
    // Counted from 1, so the row at index 6 becomes application-7.
    const id = `application-${index + 1}`;
    const at = Date.now() - daysAgo * DAY;
    const decision = decisionOf(status);
    applications.put(id, { id, opportunityId, applicantId, status, at, unread: { applicant, poster }, ...decision });
    const [rep] = postersOf(opportunityId);
    // The application is already stored here and stays in the lists; only its messages need
    // somebody to write as the poster.
    if (!rep) return;
    addSampleComments(id, { applicant: applicantId, poster: rep });
    // Half a day after the application: one sent nine days ago has its offer 8.5 days ago. A row
    // with an offer therefore needs at least one day, or the comment would lie in the future.
    if (decision.offerNote) addComment(id, rep, decision.offerNote, { at: at + DAY / 2, status: 'OfferMade' });
  });
}
