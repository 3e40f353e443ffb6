import type { NameByLanguage } from '../../services/translations/byLanguage';
import { action, actionType, createRequestTypes } from '../requests';

/** What is subscribed to, by its tag; the title only when subscribing. */
export interface Subscription {
  TagId: string;
  ObjectName?: NameByLanguage | string;
}

export const GET_MY_SUBSCRIPTION = createRequestTypes<object, { mySubscription: Record<string, boolean> }>(
  'GET_MY_SUBSCRIPTION',
);
export const SUBSCRIBE = createRequestTypes<
  { subscriptionPayload: Subscription; toastSuccessText?: string },
  { subscriptionId: string }
>('SUBSCRIBE');
export const UN_SUBSCRIBE = createRequestTypes<{ subscriptionPayload: Subscription }, { subscriptionId: string }>(
  'UN_SUBSCRIBE',
);
export const HIDE_SUBSCRIPTION_TIP = actionType<{ subscriptionId: string }>('HIDE_SUBSCRIPTION_TIP');

export const getMySubscription = () => action(GET_MY_SUBSCRIPTION.REQUEST);
export const subscribe = (subscriptionPayload: Subscription, toastSuccessText?: string) =>
  action(SUBSCRIBE.REQUEST, { subscriptionPayload, toastSuccessText });
export const unSubscribe = (subscriptionPayload: Subscription) => action(UN_SUBSCRIBE.REQUEST, { subscriptionPayload });
export const hideSubscriptionTip = (subscriptionId: string) => action(HIDE_SUBSCRIPTION_TIP, { subscriptionId });
