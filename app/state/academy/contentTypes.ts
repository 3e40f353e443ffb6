/** A full page of the academy's lists and of the bookmarks. */
export const defaultTake = 20;
/** The same for a strip of cards. */
export const CARD_DEFAULT_TAKE = 10;

/** The kinds of content that members bookmark. */
export const academyType = {
  Course: 'Course',
  Guide: 'Guide',
  Topic: 'Topic',
  Event: 'Event',
  Academy: 'academy',
  UpToDate: 'uptodate',
  Opportunity: 'Opportunity',
  Article: 'Article',
  MedWord: 'MedWord',
  customAcademyArticle: 'customAcademyArticle',
} as const;

/** The operations that add and remove a bookmark. */
export const BOOKMARK_SERVICE_TYPE = { AddBookMark: 'addBookmark', UnBookMark: 'unbookmark' } as const;

/** The parts of a course. */
export const COURSE_TAB = { Intro: 'Intro', Catalog: 'Catalog', Related: 'Related' } as const;

/** The field of a query that holds what is searched for. */
export const SeartchType = { FetchParam: 'st' } as const;

/** The keys of tabs in tab bars; `Desc` to `Translation` are those of a course. */
export const TAB_TYPE = {
  All: 'All',
  Desc: 'Description',
  Table: 'Table',
  Courseware: 'Courseware',
  Translation: 'Translation',
  Today: 'Today',
  Second: 'Second',
} as const;

/** How a list of courses is asked for: by one tag, or by several that all must match. */
export const COURSE_PAYLOAD_TYPE = { Default: 'Default', CoursesWithTagIds: 'CoursesWithTagIds' } as const;
/** The same for guidelines; the second names its operation. */
export const GUIDES_PAYLOAD_TYPE = { Default: 'Default', GuidesWithTagIds: 'getGuidesByAllTagIds' } as const;
