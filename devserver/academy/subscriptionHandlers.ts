import type { Handlers } from '../handlers';
import { addFollows, followsOf, removeFollows } from '../people/follows';
import { acting } from '../accounts/acting';

export const subscriptionHandlers: Handlers = {
  getMySubscription: (_, { account }) => followsOf(account.id).subscriptions,
  subscribe: ({ TagId }, asker) => addFollows(acting(asker).id, 'subscriptions', [TagId]),
  unsubscribe: ({ TagId }, asker) => removeFollows(acting(asker).id, 'subscriptions', [TagId]),
};
