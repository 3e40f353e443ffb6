import { type Draft, isDraft, original } from 'immer';
import type { ChatMessage } from './chatRecords';

/** What has not reached the server outlives its room. */
interface Chat {
  currentSessionId: string;
  messages: ChatMessage[];
  /** Of chats that are not open, the newest first. */
  unsent: ChatMessage[];
}

export const isUnsent = ({ preView }: ChatMessage) => Boolean(preView);

/** Reads a list in a reducer without a draft of each of its rows: a chat can hold thousands. */
export const rowsOf = <Row>(list: Row[]): Row[] => (isDraft(list) ? (original<object>(list) as Row[]) : list);

const contentOf = ({ text, image }: ChatMessage) => text || image;

/**
 * Adds what is about to be sent, and notes behind which message: the answer to the sending can get lost. Sent again, it
 * takes the place of the one that failed.
 */
export function addPreview(state: Draft<Chat>, preview: ChatMessage, isSentAgain = false) {
  const [messages, unsent] = [rowsOf(state.messages), rowsOf(state.unsent)];
  const failed = isSentAgain && messages.find((held) => held.failure && contentOf(held) === contentOf(preview));
  if (!failed && [messages, unsent].some((held) => held.some(({ _id }) => _id === preview._id))) return;
  if (preview.SessionId !== state.currentSessionId) {
    state.unsent = [preview, ...unsent];
    return;
  }
  const after = failed ? failed.after : (messages.find((held) => !isUnsent(held))?._id ?? '');
  state.messages = [{ after, ...preview }, ...messages.filter((held) => held !== failed)];
}

/** The message that a preview has become, although no answer told it. */
export function arrivalOf({ SessionId, after, text, user }: ChatMessage, messages: readonly ChatMessage[]) {
  if (after === undefined || !text) return undefined;
  const known = messages.findIndex(({ _id }) => _id === after);
  return messages
    .slice(0, known < 0 ? undefined : known)
    .find(
      (message) =>
        !isUnsent(message) &&
        message.SessionId === SessionId &&
        message.user?._id === user?._id &&
        message.text === text,
    );
}

/** The open chat closes. */
export function putAside(state: Draft<Chat>) {
  state.unsent = [...rowsOf(state.messages).filter(isUnsent), ...rowsOf(state.unsent)];
  state.messages = [];
}

/** What waits in a chat that opens, without what turns out to have arrived. */
export function takeUp(state: Draft<Chat>, SessionId: string, latest: readonly ChatMessage[]) {
  const waiting = [
    ...rowsOf(state.messages).filter(isUnsent),
    ...state.unsent.filter((held) => held.SessionId === SessionId),
  ];
  state.unsent = state.unsent.filter((held) => held.SessionId !== SessionId);
  return waiting.filter((preview) => !preview.failure || !arrivalOf(preview, latest));
}
