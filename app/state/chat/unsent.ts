import type { Draft } from 'immer';
import type { ChatMessage } from './chatRecords';

/** What has not reached the server outlives its room. */
interface Chat {
  currentSessionId: string;
  messages: ChatMessage[];
  /** Of chats that are not open, the newest first. */
  unsent: ChatMessage[];
}

export const isUnsent = ({ preView }: ChatMessage) => Boolean(preView);

/** Adds what is about to be sent, and notes behind which message: the answer to the sending can get lost. */
export function addPreview(state: Draft<Chat>, preview: ChatMessage) {
  const { messages, unsent, currentSessionId } = state;
  if ([...messages, ...unsent].some(({ _id }) => _id === preview._id)) return;
  if (preview.SessionId !== currentSessionId) unsent.unshift(preview);
  else messages.unshift({ after: messages.find((held) => !isUnsent(held))?._id ?? '', ...preview });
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
  state.unsent.unshift(...state.messages.filter(isUnsent));
  state.messages = [];
}

/** What waits in a chat that opens, without what turns out to have arrived. */
export function takeUp(state: Draft<Chat>, SessionId: string, latest: readonly ChatMessage[]) {
  const waiting = [...state.messages.filter(isUnsent), ...state.unsent.filter((held) => held.SessionId === SessionId)];
  state.unsent = state.unsent.filter((held) => held.SessionId !== SessionId);
  return waiting.filter((preview) => !preview.failure || !arrivalOf(preview, latest));
}
