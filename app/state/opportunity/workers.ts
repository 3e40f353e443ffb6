import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { latest, latestPer } from '../requests';
import { GET_OPPORTUNITY_SUGGEST, OPPORTUNITY_TRANSLATE } from './actions';

export const opportunityWorkers = [
  latest(GET_OPPORTUNITY_SUGGEST, function* () {
    return { list: (yield* call(api.getOpportunitySuggests)) ?? [] };
  }),
  latestPer(
    OPPORTUNITY_TRANSLATE,
    ({ params }) => params.OpportunityId,
    function* ({ params }) {
      return { item: yield* call(api.opportunityTranslate, params), OpportunityId: params.OpportunityId };
    },
  ),
];
