import { strings } from '../services/translations';
import { showRootToast } from '../utils/rootToast';
import { every, type RequestTypes } from './requests';

/** What the share sheet reports once something was shared to another application. */
export interface SocialShare {
  Destination: string;
  Note: string;
}

/** What the picker of chats sends: it names every kind of item by `kqvId`. */
export interface ToChatSessions {
  kqvId: string;
  SessionIds: string[];
}

/** Whom the server is to send something to, beside the id of what it is. */
export type ToSessions = Pick<ToChatSessions, 'SessionIds'>;
export interface ToMembers {
  MemberIds: string[];
}

/** The server has a name of its own for the id of each kind. */
export const idAs =
  <Name extends string>(name: Name) =>
  ({ kqvId, SessionIds }: ToChatSessions) =>
    ({ [name]: kqvId, SessionIds }) as Record<Name, string> & ToSessions;

/** Sends something to chats or friends; the member is told when it has arrived there. */
export async function sendShare<Body>(send: (body: Body) => Promise<unknown>, body: Body) {
  await send(body);
  showRootToast(strings('feeds.shareSuccess'));
}

export const shareWorker = <Params, Body = Params>(
  family: RequestTypes<{ params: Params }>,
  send: (body: Body) => Promise<unknown>,
  bodyOf: (params: Params) => Body = (params) => params as unknown as Body,
) => every(family, ({ params }) => sendShare(send, bodyOf(params)));
