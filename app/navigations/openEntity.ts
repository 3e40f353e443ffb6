import { openScene } from './navigation';

type Open = (id: string, more?: Record<string, unknown>) => void;

/** The page of each kind of thing that has one, under the name that the server gives the kind. */
const pages = {
  FeedItem: (id, more) => openScene('feedItemDetail', { ...more, FeedItemId: id }),
  Course: (id, more) => openScene('courseDetail', { ...more, cId: id }),
  Guide: (id, more) => openScene('guideDetail', { ...more, GuideId: id }),
  MedWord: (id, more) => openScene('medWordDetail', { ...more, kqvId: id }),
  Opportunity: (id, more) => openScene('opportunityDetail', { ...more, oId: id }),
  Group: (id, more) => openScene('groupDetail', { ...more, gId: id }),
  Meetup: (id, more) => openScene('conferenceDetail', { ...more, kqvId: id }),
  /** A member, by the `MemberId`. */
  User: (id, more) => openScene('friendDetail', { ...more, id }),
  UpToDateSummary: (id, more) => openScene('utdSummary', { ...more, sId: id }),
  Academy: (id, more) => openScene('customAcademy', { ...more, aId: id }),
  Tag: (id, more) => openScene('tagPageList', { ...more, TagId: id }),
} satisfies Record<string, Open>;

export type EntityKind = keyof typeof pages;

/** Opens the page of a thing; `more` goes to its scene as well. */
export const openEntity = (kind: EntityKind, id: string, more?: Record<string, unknown>) => pages[kind](id, more);
