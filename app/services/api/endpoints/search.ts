import { get, post } from '../http';

export const search = {
  // Search
  getSearchPredictions: get('/Search/GetSearchPredictions'),
  globalSearch: get('/Search/GlobalSearch'),
  getSearchHistory: get<{ SearchType: string }, string[]>('/Search/GetSearchHistory'),
  deleteSearchTerm: post<{ SearchTerm?: string; SearchType: string }, void>('/Search/DeleteSearchTerm'),
  saveSearchTerm: post<{ SearchTerm: string; SearchType: string }, void>('/Search/SaveSearchTerm'),

  // UserAnalysis
  clickGlobalSearchBox: get('/UserAnalysis/GlobalSearchBoxClick'),
  clickHotTopic: post('/UserAnalysis/HotTopicsClick'),
};
