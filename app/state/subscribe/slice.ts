import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { GET_MY_SUBSCRIPTION, SUBSCRIBE, UN_SUBSCRIBE } from './actions';

interface SubscribeState {
  /** By tag; false once the member has unsubscribed in this run. */
  mySubscription: Record<string, boolean>;
  /** What the last request failed with. */
  error?: unknown;
}

export const subscribe = createReducer<SubscribeState>({ mySubscription: {} }, [
  on(GET_MY_SUBSCRIPTION.SUCCESS, (state, { mySubscription }) => {
    state.mySubscription = mySubscription;
  }),
  on(SUBSCRIBE.SUCCESS, ({ mySubscription }, { subscriptionId }) => {
    mySubscription[subscriptionId] = true;
  }),
  on(UN_SUBSCRIBE.SUCCESS, ({ mySubscription }, { subscriptionId }) => {
    mySubscription[subscriptionId] = false;
  }),
  keepError([GET_MY_SUBSCRIPTION, SUBSCRIBE, UN_SUBSCRIBE]),
]);
