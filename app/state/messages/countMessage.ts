import { getRecentContacts } from '../connection/actions';
import { addMessageNumber, correctNumbers } from '../notifications/actions';
import { type Action, quietly } from '../requests';
import type { RootState } from '../rootReducer';
import { type NewMessageEvent, updateActiveSession } from './actions';

/** What follows from a message to a chat out of sight. A push may tell of it late, or twice: it counts once. */
export function countMessage(event: NewMessageEvent, { messages }: RootState): Action[] {
  const id = event.Session?.last?._id;
  // Its row is right. The total may still lack it, if only the list was read since.
  if (id && messages.heardOf.includes(id)) return [correctNumbers()];
  return [addMessageNumber(), updateActiveSession(event), quietly(getRecentContacts({ skip: 0 }))];
}
