import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { latest, latestPer } from '../requests';
import { GET_MY_SUBSCRIPTION, type Subscription, SUBSCRIBE, UN_SUBSCRIBE } from './actions';

const tagOf = ({ subscriptionPayload }: { subscriptionPayload: Subscription }) => subscriptionPayload.TagId;

export const subscribeWorkers = [
  latest(GET_MY_SUBSCRIPTION, function* () {
    const tagIds = yield* call(api.getMySubscription);
    return { mySubscription: Object.fromEntries(tagIds.map((id) => [id, true])) };
  }),
  latestPer(SUBSCRIBE, tagOf, function* ({ subscriptionPayload, toastSuccessText }) {
    yield* call(api.subscribe, subscriptionPayload);
    showRootToast(toastSuccessText || strings('common.subscription_tip'));
    return { subscriptionId: subscriptionPayload.TagId };
  }),
  latestPer(UN_SUBSCRIBE, tagOf, function* ({ subscriptionPayload }) {
    yield* call(api.unsubscribe, subscriptionPayload);
    return { subscriptionId: subscriptionPayload.TagId };
  }),
];
