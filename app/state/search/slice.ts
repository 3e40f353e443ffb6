import { createReducer, on } from '../requests';
import { CLEAR_SEARCH_DATA } from './actions';

/** Each result list starts anew when this flag changes. Its value means nothing. */
export const search = createReducer({ isClearData: false }, [
  on(CLEAR_SEARCH_DATA.REQUEST, (state, { isClear }) => {
    state.isClearData = isClear;
  }),
]);
