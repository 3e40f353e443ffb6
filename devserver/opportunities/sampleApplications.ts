import type { ApplyStatusName } from '../../app/state/opportunity/opportunityTypes';
import { applications } from './applications';

type Row = [
  opportunityId: string,
  applicantId: string,
  status: ApplyStatusName,
  daysAgo: number,
  newForApplicant?: number,
  newForPoster?: number,
];

const DAY = 86_400_000;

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
];

export function addSampleApplications() {
  rows.forEach(([opportunityId, applicantId, status, daysAgo, applicant = 0, poster = 0], index) => {
    const id = `application-${index + 1}`;
    const at = Date.now() - daysAgo * DAY;
    applications.put(id, { id, opportunityId, applicantId, status, at, unread: { applicant, poster } });
  });
}
