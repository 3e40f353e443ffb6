import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { GlobalSearchType } from '../../state/search/searchTypes';

export type ResultType = keyof typeof GlobalSearchType;
/** The kinds of things that can be found; "Common" shows them all together. */
export type FoundType = Exclude<ResultType, 'Common'>;

/** The tabs of the results, in their order. */
export const publicListTypes: readonly ResultType[] = [
  'Common',
  'FeedItem',
  'Opportunity',
  'Course',
  'Guide',
  'User',
  'Organization',
];

const titles: Record<ResultType, () => string> = {
  Common: () => strings('feeds.all'),
  FeedItem: () => strings('feeds.news'),
  Opportunity: () => strings('feeds.top_opportunity'),
  Course: () => strings('control.courseBook'),
  Guide: () => strings('control.guideBook'),
  User: () => strings('common.user'),
  Organization: () => strings('common.organization'),
};
export const titleOf = (type: ResultType) => titles[type]();

export interface ResultPageProps {
  searchValue: string;
  language: Language;
}
