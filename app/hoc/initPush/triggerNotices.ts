import { openScene } from '../../navigations/navigation';

export const ENTITY_TYPE_ENUM = {
  FeedItem: 'FeedItem',
  Opportunity: 'Opportunity',
  COURSE: 'Course',
  GUIDE: 'Guide',
  MEDWORD: 'MedWord',
} as const;

/** The screen of what an editor's notice recommends. */
export const triggerNoticeMap = new Map<unknown, (id: string) => void>([
  [ENTITY_TYPE_ENUM.FeedItem, (id) => openScene('feedItemDetail', { FeedItemId: id })],
  [ENTITY_TYPE_ENUM.Opportunity, (id) => openScene('opportunityDetail', { oId: id })],
  [ENTITY_TYPE_ENUM.GUIDE, (id) => openScene('guideDetail', { GuideId: id })],
  [ENTITY_TYPE_ENUM.COURSE, (id) => openScene('courseDetail', { cId: id })],
  [ENTITY_TYPE_ENUM.MEDWORD, (id) => openScene('medWordDetail', { kqvId: id })],
]);
