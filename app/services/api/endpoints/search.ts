import type { GlobalSearchQuery, GlobalSearchReply, SearchPrediction } from '../../../state/search/searchReply';
import { get, post } from '../http';

export const search = {
  // Search
  getSearchPredictions: get<{ st: string; type?: string }, { Predictions?: SearchPrediction[] }>(
    '/Search/GetSearchPredictions',
  ),
  globalSearch: get<GlobalSearchQuery, GlobalSearchReply>('/Search/GlobalSearch'),
  getSearchHistory: get<{ SearchType: string }, string[]>('/Search/GetSearchHistory'),
  deleteSearchTerm: post<{ SearchTerm?: string; SearchType: string }, void>('/Search/DeleteSearchTerm'),
  saveSearchTerm: post<{ SearchTerm: string; SearchType: string }, void>('/Search/SaveSearchTerm'),

  // UserAnalysis
  clickGlobalSearchBox: get<object, void>('/UserAnalysis/GlobalSearchBoxClick'),
  clickHotTopic: post<{ OpEventId: string }, void>('/UserAnalysis/HotTopicsClick'),
};
