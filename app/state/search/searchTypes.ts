import type { ValueOf } from '../../utils/valueOf';

/** What a typed global search looks for: the request's `type`, and the key of its section in the reply. */
export const GlobalSearchType = {
  FeedItem: 'FeedItem',
  Opportunity: 'Opportunity',
  Organization: 'Organization',
  User: 'User',
  /** Everything: the request then names no type. */
  Common: '',
  Course: 'Course',
  Guide: 'Guide',
} as const;
export type GlobalSearchType = ValueOf<typeof GlobalSearchType>;

/** The list inside a section of the reply. The section of members holds two, `Real` and `Staged`. */
export const GlobalSearchDataArr = {
  FeedItem: 'FeedItems',
  Opportunity: 'Opportunities',
  Organization: 'Organizations',
  Course: 'Courses',
  Guide: 'Guides',
} as const;

export const GlobalSearchDataObj = {
  FeedItem: 'FeedItem',
  Opportunity: 'Opportunity',
  Organization: 'Organization',
  User: 'User',
} as const;

/** The searches that offer predictions, and the kind that they ask for. */
export const SearchPreditionType = { Organization: 'Organization', User: 'Member', Common: 'Common' } as const;

/** The kinds of the search kit that other areas build their search screens from. */
export const SearchKitType = {
  Contact: 'Contact',
  ChatSession: 'ChatSession',
  CareChatSession: 'CareChatSession',
  Opportunity: 'Opportunity',
  ModeratorCandidates: 'ModeratorCandidates',
  Group: 'Group',
  UpToDateSearch: 'UpToDateSearch',
  MyConsultationSearch: 'MyConsultationSearch',
} as const;
export type SearchKitType = ValueOf<typeof SearchKitType>;

/** The field of the reply that holds what a search of the kit found; the replies of other kinds are the list itself. */
export const SearchTypeResult: Partial<Record<SearchKitType, string>> = {
  ChatSession: 'Sessions',
  CareChatSession: 'Sessions',
  Opportunity: 'Opportunities',
  MyConsultationSearch: 'Consultations',
};

export default SearchKitType;
