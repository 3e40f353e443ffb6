import type { ToMembers, ToSessions } from '../../../state/shares';
import { once, seen } from '../once';

const looks = () => import('../arrived/sharing');

/** Sends something into chats that there are. */
export const intoChats = <Shared extends object>(path: string) =>
  once<Shared & ToSessions, void>(path, seen(looks, 'inChats'));

/** Sends something to friends, to each in the chat of the two. */
export const toFriends = <Shared extends object>(path: string) =>
  once<Shared & ToMembers, void>(path, seen(looks, 'withFriends'));
