import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { OPPORTUNITY_TRANSLATE, type OpportunityTranslation } from './actions';

interface OpportunityState {
  /** By opportunity. */
  contentTranslated: Record<string, OpportunityTranslation>;
  error?: unknown;
}

export const opportunity = createReducer<OpportunityState>({ contentTranslated: {} }, [
  on(OPPORTUNITY_TRANSLATE.SUCCESS, (state, { item, OpportunityId }) => {
    state.contentTranslated[OpportunityId] = item;
  }),
  keepError([OPPORTUNITY_TRANSLATE]),
]);
