/*
 * Binds the server's paths for searching, for the stored search terms and for counting clicks to
 * typed functions.
 */
import type { GlobalSearchQuery, GlobalSearchReply, SearchPrediction } from '../../../state/search/searchReply';
import { get, set, tell } from '../operations';

/**
 * Terms are kept by `SearchType`, which each history call requires. `deleteSearchTerm` without a
 * `SearchTerm` sends the type alone.
 */
export const search = {
  // Search
  getSearchPredictions: get<{ st: string; type?: string }, { Predictions?: SearchPrediction[] }>(
    '/Search/GetSearchPredictions',
  ),
  globalSearch: get<GlobalSearchQuery, GlobalSearchReply>('/Search/GlobalSearch'),
  getSearchHistory: get<{ SearchType: string }, string[]>('/Search/GetSearchHistory'),
  deleteSearchTerm: set<{ SearchTerm?: string; SearchType: string }, void>('/Search/DeleteSearchTerm'),
  saveSearchTerm: set<{ SearchTerm: string; SearchType: string }, void>('/Search/SaveSearchTerm'),

  // UserAnalysis
  clickGlobalSearchBox: tell<object, void>('/UserAnalysis/GlobalSearchBoxClick', 'GET'),
  clickHotTopic: tell<{ OpEventId: string }, void>('/UserAnalysis/HotTopicsClick'),
};
