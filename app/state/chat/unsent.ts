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
const isOnItsWay = ({ preView, failure }: ChatMessage) => Boolean(preView && !failure);

/** Reads a list in a reducer without a draft of each of its rows: a chat can hold thousands. */
export const rowsOf = <Row>(list: Row[]): Row[] => (isDraft(list) ? (original<object>(list) as Row[]) : list);

/** Puts a message where its time belongs. What is on its way stays in front: the server will have it last. */
function insert(messages: ChatMessage[], message: ChatMessage) {
  if (isOnItsWay(message)) return [message, ...messages];
  const { createdAt = Infinity } = message;
  const older = messages.findIndex((held) => !isOnItsWay(held) && (held.createdAt ?? 0) <= createdAt);
  const place = older < 0 ? messages.length : older;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
}

/** The messages of the server with what it does not have. */
export const withUnsent = (stored: ChatMessage[], unsent: ChatMessage[]) => unsent.reduceRight(insert, stored);

/** Each message is what one preview has become: another one with the same content waits for a later message. */
export const passOver = (messages: ChatMessage[], message: ChatMessage) =>
  messages.map((held) => (isUnsent(held) && isArrival(held, message) ? { ...held, after: message._id } : held));

/** Puts a message of the server into the place of its preview, or where its time belongs. */
export function settle(messages: ChatMessage[], message: ChatMessage, previewId?: string) {
  const others = passOver(
    messages.filter(({ _id }) => _id !== previewId),
    message,
  );
  const held = others.find(({ _id }) => _id === message._id);
  // It goes on under the preview's id, so that the room keeps its row.
  const settled = { ...message, preViewId: held?.preViewId ?? previewId };
  return held ? others.map((other) => (other === held ? settled : other)) : insert(others, settled);
}

/** Whether a message of the server is what a preview has become. A stored file has a name of its own. */
function isArrival({ SessionId, text, user, stored }: ChatMessage, message: ChatMessage) {
  if (isUnsent(message) || message.SessionId !== SessionId || message.user?._id !== user?._id) return false;
  if (stored) return [message.image, message.voice].includes(`${stored.messageId}.${stored.extension}`);
  return Boolean(text) && message.text === text;
}

/** The message that a preview has become, although no answer told it. */
export function arrivalOf(preview: ChatMessage, messages: readonly ChatMessage[]) {
  if (preview.after === undefined && !preview.stored) return undefined;
  const known = messages.findIndex(({ _id }) => _id === preview.after);
  return messages.slice(0, known < 0 ? undefined : known).find((message) => isArrival(preview, message));
}

/** Shows a message that the server tells of. An own one can be told before the answer to its sending comes. */
export function receive(messages: ChatMessage[], message: ChatMessage) {
  const isHeld = messages.some(({ _id }) => _id === message._id);
  const sent = isHeld ? undefined : messages.findLast((held) => isUnsent(held) && isArrival(held, message));
  return settle(messages, message, sent?._id);
}

/**
 * Adds what is about to be sent, and notes behind which message: the answer to the sending can get lost. Sent again, it
 * comes to the front.
 */
export function addPreview(state: Draft<Chat>, preview: ChatMessage, isSentAgain = false) {
  const [messages, unsent] = [rowsOf(state.messages), rowsOf(state.unsent)];
  const isIt = ({ _id }: ChatMessage) => _id === preview._id;
  if (!isSentAgain && [messages, unsent].some((held) => held.some(isIt))) return;
  if (preview.SessionId !== state.currentSessionId) {
    state.unsent = [preview, ...unsent];
    return;
  }
  const newest = messages.find((held) => !isUnsent(held));
  // The clock here may be behind that of the server.
  const createdAt = Math.max(preview.createdAt ?? 0, newest?.createdAt ?? 0);
  state.messages = [{ after: newest?._id ?? '', ...preview, createdAt }, ...messages.filter((held) => !isIt(held))];
}

/** Notes something about a preview, wherever it is held. */
export function notePreview(state: Draft<Chat>, id: string | undefined, news: Partial<ChatMessage>) {
  const note = (held: ChatMessage) => (held._id === id ? { ...held, ...news } : held);
  state.messages = rowsOf(state.messages).map(note);
  state.unsent = rowsOf(state.unsent).map(note);
}

/** A sending has failed, and makes way for what is still on its way. */
export function failPreview(state: Draft<Chat>, id: string | undefined) {
  notePreview(state, id, { failure: true });
  const messages = rowsOf(state.messages);
  const failed = messages.find(({ _id }) => _id === id);
  if (!failed) return;
  const others = messages.filter((held) => held !== failed);
  state.messages = insert(others, failed);
}

/** Gives up what could not be sent. */
export function dropPreview(state: Draft<Chat>, id: string) {
  state.messages = rowsOf(state.messages).filter(({ _id }) => _id !== id);
  state.unsent = rowsOf(state.unsent).filter(({ _id }) => _id !== id);
}

/** The open chat closes. */
export function putAside(state: Draft<Chat>) {
  state.unsent = [...rowsOf(state.messages).filter(isUnsent), ...rowsOf(state.unsent)];
  state.messages = [];
}

/** Puts messages that turn out to have arrived into the places of their previews. */
export const settleArrived = (messages: ChatMessage[]) =>
  messages.filter(isUnsent).reduce((shown, { _id }) => {
    const arrived = arrivalOf(
      shown.find((held) => held._id === _id)!,
      shown,
    );
    return arrived ? settle(shown, arrived, _id) : shown;
  }, messages);

/** What waits in a chat that opens. */
export function takeUp(state: Draft<Chat>, SessionId: string) {
  const waiting = [
    ...rowsOf(state.messages).filter(isUnsent),
    ...state.unsent.filter((held) => held.SessionId === SessionId),
  ];
  state.unsent = state.unsent.filter((held) => held.SessionId !== SessionId);
  return waiting;
}
