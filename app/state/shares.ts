import { call } from 'typed-redux-saga';
import { strings } from '../services/translations';
import { showRootToast } from '../utils/rootToast';
import { latest, type RequestTypes } from './requests';

/** What the share sheet reports once something was shared to another application. */
export interface SocialShare {
  Destination: string;
  Note: string;
}

/** Sends something to chats or friends; the member is told when it has arrived there. */
export const shareWorker = <Params, Body = Params>(
  family: RequestTypes<{ params: Params }>,
  send: (body: Body) => Promise<unknown>,
  bodyOf: (params: Params) => Body = (params) => params as unknown as Body,
) =>
  latest(family, function* ({ params }) {
    yield* call(send, bodyOf(params));
    showRootToast(strings('feeds.shareSuccess'));
  });
