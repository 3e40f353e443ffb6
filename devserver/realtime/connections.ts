import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { PushDelivery } from '../../app/platform/pushDelivery';
import { ERROR_MESSAGE } from '../../app/services/constants/errors';
import { MESSAGE_ACTION, PUSH_TYPE } from '../../app/services/constants/push';
import { type Account, accountOf } from '../accounts/accounts';

let channel: Server | undefined;

const tokenOf = ({ handshake }: Socket) => String(handshake.query.kqvId ?? '');

/** Lets signed-in members keep a connection open. Its token tells whose it is. */
export function openRealtime(server: HttpServer) {
  channel = new Server(server, { cors: { origin: true } });
  channel.use((socket, next) =>
    next(accountOf(tokenOf(socket)) ? undefined : new Error(ERROR_MESSAGE.invalidUserToken)),
  );
  return channel;
}

/** The connections of members who are still signed in. All others are closed. */
function openLines() {
  const lines = [...(channel?.sockets.sockets.values() ?? [])].map((socket) => ({
    socket,
    account: accountOf(tokenOf(socket)),
  }));
  for (const { socket, account } of lines) if (!account) socket.disconnect(true);
  return lines.flatMap(({ socket, account }) => (account ? [{ socket, account }] : []));
}

export const connectedMembers = (): Account[] => [
  ...new Map(openLines().map(({ account }) => [account.id, account])).values(),
];

/** Sends an event to every window of a member, and tells how many there were. */
export function send(accountId: string, event: string, payload: unknown) {
  const lines = openLines().filter(({ account }) => account.id === accountId);
  for (const { socket } of lines) socket.emit(event, payload);
  return lines.length;
}

export interface Push {
  Type: string;
  [field: string]: unknown;
}

/** Tells a member's running applications of something, or acts as if the member had tapped the notification of it. */
export function push({ id, profile }: Account, message: Push, isOpened = false) {
  const record = { GroupId: profile.UserContext?.CurrentGroupId, ...message };
  const delivery: PushDelivery = isOpened
    ? { type: PUSH_TYPE.NOTIFICATION, actionIdentifier: MESSAGE_ACTION.OPEN, extras: record }
    : { type: PUSH_TYPE.MESSAGE, body: JSON.stringify(record) };
  return send(id, 'push', delivery);
}
