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
