import { createReducer, on } from '../requests';
import { CLEAR_SEARCH_DATA } from './actions';

/** Only a change of the flag means anything: each result list then starts anew. */
export const search = createReducer({ isClearData: false }, [
  on(CLEAR_SEARCH_DATA.REQUEST, (state, { isClear }) => {
    state.isClearData = isClear;
  }),
]);
