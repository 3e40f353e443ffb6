import { openEntity } from '../../navigations/openEntity';

export const ENTITY_TYPE_ENUM = {
  FeedItem: 'FeedItem',
  Opportunity: 'Opportunity',
  COURSE: 'Course',
  GUIDE: 'Guide',
  MEDWORD: 'MedWord',
} as const;

/** The screen of what an editor's notice recommends. */
export const triggerNoticeMap = new Map<unknown, (id: string) => void>(
  Object.values(ENTITY_TYPE_ENUM).map((kind) => [kind, (id) => openEntity(kind, id)]),
);
