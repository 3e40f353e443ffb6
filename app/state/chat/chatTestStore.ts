import { CURRENT_USER, END_VISIT } from '../accounts/actions';
import type { LoginResult } from '../accounts/loginResult';
import { chatActions } from '../messages/actions';
import { type Action, action } from '../requests';
import { settle, signedInStore } from '../testStore';
import type { ChatMessageRecord, SessionMessage } from './chatRecords';

/** "m7" was written at 7. */
export const message = (id: string, SessionId: string, more: Partial<ChatMessageRecord> = {}): SessionMessage => ({
  _id: id,
  SessionId,
  text: id,
  createdAt: Number(id.replace(/\D/g, '')),
  ...more,
});
export const messages = (from: number, to: number, SessionId: string) =>
  Array.from({ length: from - to + 1 }, (_, at) => message(`m${from - at}`, SessionId));

export const ids = (list: ChatMessageRecord[]) => list.map(({ _id }) => _id).join(' ');

/** Types a text into a chat, as its room does; the answer is what the test gives. */
export const write = (SessionId: string, text: string, { resend = false, at = 40, id = `p-${text}` } = {}) => {
  const user = { _id: 'me' };
  const falureMsg = message(id, SessionId, { text, user, createdAt: at, preView: true });
  return [
    resend ? chatActions.resendMessage(falureMsg) : chatActions.preAddMessage(falureMsg),
    chatActions.addMessage({ SessionId, Content: text, falureMsg, resend, preViewId: falureMsg._id }),
  ];
};

let endWork = () => {};

/** Opens the application anew. What still runs in the former one takes no more answers. */
export function openStore() {
  endWork();
  const store = signedInStore();
  endWork = () => void store.dispatch({ type: END_VISIT });
  store.dispatch(action(CURRENT_USER.SUCCESS, { user: { kqvId: 'me' } as LoginResult }));
  const give = async (...actions: Action[]) => {
    actions.forEach(store.dispatch);
    await settle();
    return store.getState();
  };
  return { give };
}

/** A promise that the test keeps or breaks. */
export function later<Value>() {
  let keep = (_value: Value) => {};
  let fail = (_error: Error) => {};
  const promise = new Promise<Value>((resolve, reject) => {
    keep = resolve;
    fail = reject;
  });
  return { promise, keep, fail };
}
