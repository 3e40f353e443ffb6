import { useEffect } from 'react';
import { api } from '../../services/api';
import type { ConsultationType } from '../../state/patientCare/careEnums';
import { type SearchKitType, SearchTypeResult } from '../../state/search/searchTypes';
import { isChineseCharacter } from '../../utils/texts';
import { TYPING_PAUSE, useLater } from '../../utils/useLater';
import { rowsOf, usePages } from '../List/usePages';

const TAKE = 10;

export interface SearchKitProps {
  searchType: SearchKitType;
  /** An empty text is searched for too, at once when the search opens. */
  defaultFetch?: boolean;
  /** The group whose moderators are looked for. */
  rgId?: string;
  consultationType?: ConsultationType;
}

interface Page {
  st: string;
  skip: number;
  take: number;
}

/** What each kind of search asks the server. */
const searchApiMap: Partial<Record<SearchKitType, (page: Page, props: SearchKitProps) => Promise<unknown>>> = {
  Contact: (page) => api.searchConnectionV2(page),
  ChatSession: (page) => api.getSessions(page),
  CareChatSession: (page) => api.getPatientSessions(page),
  Opportunity: (page) => api.getOpportunityFeed(page),
  ModeratorCandidates: (page, { rgId }) => api.getModeratorCandidates({ ...page, rgId }),
  Group: (page) => api.getGroups(page),
  MyConsultationSearch: (page, { consultationType }) =>
    api.getMyConsultations({ ...page, status: '', lm: true, type: consultationType }),
};

/** One Latin letter finds too much to be of use. */
export const isWorthSearching = (text: string) => text.length !== 1 || isChineseCharacter(text);

/** Searches while the member types, and holds what was found. */
export function useSearchKit<Row>(props: SearchKitProps) {
  const { searchType, defaultFetch } = props;
  const { rows, status, pages } = usePages<Row>({ pageSize: TAKE, keepsRows: true });
  const later = useLater(TYPING_PAUSE);

  const search = (st: string) =>
    pages.start(async (_, skip) => {
      const reply = await searchApiMap[searchType]?.({ st, skip, take: TAKE }, props);
      return rowsOf<Row>(reply, SearchTypeResult[searchType]);
    }, true);

  const changeText = (text: string) => {
    const isAsked = text || defaultFetch;
    later(isAsked && isWorthSearching(text) ? () => search(text) : undefined);
    if (!isAsked) pages.clear();
  };

  useEffect(() => {
    if (defaultFetch) changeText('');
    // oxlint-disable-next-line react/exhaustive-deps -- only when the search opens
  }, []);

  return { rows, status, changeText, more: pages.more, refresh: pages.restart };
}
