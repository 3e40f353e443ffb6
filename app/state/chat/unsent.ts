import { type Draft, isDraft, original } from 'immer';
import type { ChatMessage } from './chatRecords';

/** What has not reached the server outlives its room. */
interface Chat {
  currentSessionId: string;
  /** Of the open chat, the newest first: what the server has, and what it does not seem to have yet. */
  messages: ChatMessage[];
  /** Of all chats, the newest first: what no answer has told of. */
  unsent: ChatMessage[];
}

export const isUnsent = ({ preView }: ChatMessage) => Boolean(preView);
/** Cards that the phone has put into a chat by itself go by an id that the server does not know. */
export const isStored = ({ preView, _id, preViewId }: ChatMessage) => !preView && _id !== preViewId;

/** Reads a list in a reducer without a draft of each of its rows: a chat can hold thousands. */
export const rowsOf = <Row>(list: Row[]): Row[] => (isDraft(list) ? (original<object>(list) as Row[]) : list);

/** Puts a message where its time belongs. What is on its way stands in front: the server will have it last. */
function insert(messages: ChatMessage[], message: ChatMessage) {
  const { createdAt = Infinity, failure } = message;
  if (isUnsent(message) && !failure) return [message, ...messages];
  const older = messages.findIndex((held) => (held.createdAt ?? 0) <= createdAt);
  const place = older < 0 ? messages.length : older;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
}

/** Whether a message of the server can be what a preview has become. A file is stored under the preview's id. */
function isArrival({ _id, SessionId, text, user, others }: ChatMessage, message: ChatMessage) {
  if (message.SessionId !== SessionId || message.user?._id !== user?._id || others?.includes(message._id)) return false;
  const isItsFile = [message.image, message.voice].some((name) => name?.startsWith(`${_id}.`));
  return isItsFile || (Boolean(text) && message.text === text);
}

/** What previews have become although no answer told it, by their ids. Of several like ones the earliest comes first. */
export function arrivalsOf(previews: ChatMessage[], messages: readonly ChatMessage[]) {
  const arrivals = new Map<string, ChatMessage>();
  const taken = new Set<ChatMessage>();
  for (const preview of [...previews].reverse()) {
    if (preview.after === undefined && preview.text) continue;
    const known = messages.findIndex(({ _id }) => _id === preview.after);
    const since = messages.slice(0, known < 0 ? undefined : known);
    const arrival = since.findLast(
      (message) => isStored(message) && !taken.has(message) && isArrival(preview, message),
    );
    if (!arrival) continue;
    taken.add(arrival);
    arrivals.set(preview._id, arrival);
  }
  return arrivals;
}

/** A message is what one preview has become: another one with the same content waits for another message. */
const became = (unsent: ChatMessage[], message: ChatMessage, previewId?: string) =>
  unsent
    .filter(({ _id }) => _id !== previewId)
    .map((held) => (isArrival(held, message) ? { ...held, others: [...(held.others ?? []), message._id] } : held));

/** Shows messages of the open chat with what does not seem to have arrived of the unsent ones. */
export function show(state: Draft<Chat>, messages: ChatMessage[]) {
  const unsent = rowsOf(state.unsent);
  const isOpen = ({ SessionId }: ChatMessage) => SessionId === state.currentSessionId;
  const previews = unsent.filter(isOpen);
  const arrivals = arrivalsOf(previews, messages);
  // An answer on its way can still name the message of a like one.
  const isAwaited = ({ text }: ChatMessage) => previews.some((held) => !held.failure && held.text === text);
  const arrived = previews.filter((held) => held.failure && arrivals.has(held._id) && !isAwaited(held));
  const left = arrived.reduce((others, { _id }) => became(others, arrivals.get(_id)!, _id), unsent);

  // They go on under the previews' ids, so that the room keeps their rows.
  const previewOf = new Map([...arrivals].map(([id, { _id }]) => [_id, id]));
  const stored = messages.map((held) => {
    const preViewId = held.preViewId ?? previewOf.get(held._id);
    return preViewId === held.preViewId ? held : { ...held, preViewId };
  });
  state.messages = left.filter((held) => isOpen(held) && !arrivals.has(held._id)).reduceRight(insert, stored);
  state.unsent = left;
}

const shownOf = ({ messages }: Draft<Chat>) => rowsOf(messages).filter((held) => !isUnsent(held));

/** Shows a message that the server tells of, in the place of the one that is held or where its time belongs. */
export function receive(state: Draft<Chat>, message: ChatMessage) {
  if (message.SessionId !== state.currentSessionId) return;
  const messages = shownOf(state);
  const held = messages.find(({ _id }) => _id === message._id);
  const received = { ...message, preViewId: message.preViewId ?? held?.preViewId };
  show(state, held ? messages.map((other) => (other === held ? received : other)) : insert(messages, received));
}

/** The server has told what a preview has become. */
export function settle(state: Draft<Chat>, message: ChatMessage, preViewId: string) {
  state.unsent = became(rowsOf(state.unsent), message, preViewId);
  // Another message may have passed for it.
  const passed = rowsOf(state.messages).find((held) => held.preViewId === preViewId && isStored(held));
  if (passed)
    state.messages = rowsOf(state.messages).map((held) => (held === passed ? { ...held, preViewId: undefined } : held));
  receive(state, { ...message, preViewId });
}

/**
 * Adds what is about to be sent, and notes behind which message: the answer to the sending can get lost. Sent again, it
 * comes to the front.
 */
export function addPreview(state: Draft<Chat>, preview: ChatMessage, isSentAgain = false) {
  const unsent = rowsOf(state.unsent);
  const isIt = ({ _id }: ChatMessage) => _id === preview._id;
  if (!isSentAgain && unsent.some(isIt)) return;
  const isOpen = preview.SessionId === state.currentSessionId;
  const newest = isOpen ? shownOf(state).find(isStored) : undefined;
  // The clock here may be behind that of the server.
  const createdAt = Math.max(preview.createdAt ?? 0, newest?.createdAt ?? 0);
  const added = isOpen ? { after: newest?._id ?? '', ...preview, createdAt } : preview;
  state.unsent = [added, ...unsent.filter((held) => !isIt(held))];
  show(state, shownOf(state));
}

/** Notes something about a preview. */
export function notePreview(state: Draft<Chat>, id: string | undefined, news: Partial<ChatMessage>) {
  state.unsent = rowsOf(state.unsent).map((held) => (held._id === id ? { ...held, ...news } : held));
  show(state, shownOf(state));
}

/** Gives up what could not be sent. */
export function dropPreview(state: Draft<Chat>, id: string) {
  state.unsent = rowsOf(state.unsent).filter(({ _id }) => _id !== id);
  show(state, shownOf(state));
}
