import { action, createRequestTypes } from '../requests';

export const CLEAR_SEARCH_DATA = createRequestTypes<{ isClear: boolean }>('CLEAR_SEARCH_DATA');

export const clearSearchData = (isClear: boolean) => action(CLEAR_SEARCH_DATA.REQUEST, { isClear });
