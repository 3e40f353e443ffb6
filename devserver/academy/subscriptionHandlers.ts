/*
 * Answers requests to read, add and remove a member's subscriptions to tags, which are kept among
 * the member's follows.
 */
import type { Subscription } from '../../app/state/subscribe/actions';
import { acting } from '../accounts/acting';
import type { Handlers } from '../handlers';
import { addFollows, followsOf, removeFollows } from '../people/follows';
import { reserveSeat } from './courseHandlers';

export const subscriptionHandlers: Handlers = {
  getMySubscription: (_, { account }) => followsOf(account.id).subscriptions,
  /** A seat in a live course is reserved by the same operation. */
  subscribe(body: Subscription | { EntityId: string }, asker) {
    // Throws for visitors before anything is changed. Reading the list above has no such check.
    const member = acting(asker);
    // The presence of the key decides: with `EntityId` a seat is reserved and no tag is followed.
    if ('EntityId' in body) reserveSeat(member.id, body.EntityId);
    else addFollows(member.id, 'subscriptions', [body.TagId]);
  },
  unsubscribe: ({ TagId }, asker) => removeFollows(acting(asker).id, 'subscriptions', [TagId]),
};
