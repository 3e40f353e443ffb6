import { type Draft, isDraft, original } from 'immer';
import type { ChatMessageRecord } from './chatRecords';

/** Messages that have not reached the server are kept when their room closes. */
interface Chat {
  currentSessionId: string;
  /** The messages of the open chat, the newest first, with the unsent ones that do not seem to have arrived. */
  messages: ChatMessageRecord[];
  /** The messages of all chats that the server has not confirmed, the newest first. */
  unsent: ChatMessageRecord[];
}

export const isUnsent = ({ preView }: ChatMessageRecord) => Boolean(preView);
/**
 * Whether the server knows the message by its id. Cards that the phone itself has put into a chat have an id of their
 * own.
 */
export const isStored = ({ preView, _id, preViewId }: ChatMessageRecord) => !preView && _id !== preViewId;

/** Gives the plain list inside a reducer. Immer would make a draft of each row, and a chat can hold thousands. */
export const rowsOf = <Row>(list: Row[]): Row[] => (isDraft(list) ? (original<object>(list) as Row[]) : list);

/** Inserts a message by its time. A message that is still being sent comes first: the server will have it last. */
function insert(messages: ChatMessageRecord[], message: ChatMessageRecord) {
  const { createdAt = Infinity, failure } = message;
  if (isUnsent(message) && !failure) return [message, ...messages];
  const older = messages.findIndex((held) => (held.createdAt ?? 0) <= createdAt);
  const place = older < 0 ? messages.length : older;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
}

/**
 * Whether a message from the server can be the one that a preview stands for. Files are stored under the preview's id.
 */
function isArrival({ _id, SessionId, text, user, others }: ChatMessageRecord, message: ChatMessageRecord) {
  if (message.SessionId !== SessionId || message.user?._id !== user?._id || others?.includes(message._id)) return false;
  const isItsFile = [message.image, message.voice].some((name) => name?.startsWith(`${_id}.`));
  return isItsFile || (Boolean(text) && message.text === text);
}

/**
 * Finds the messages that have arrived without a response, by the ids of their previews. Among previews with the same
 * content, the earliest gets the earliest message.
 */
export function arrivalsOf(previews: ChatMessageRecord[], messages: readonly ChatMessageRecord[]) {
  const arrivals = new Map<string, ChatMessageRecord>();
  const taken = new Set<ChatMessageRecord>();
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

/**
 * Removes the preview that a message has replaced. Other previews with the same content note that this message is not
 * theirs.
 */
const became = (unsent: ChatMessageRecord[], message: ChatMessageRecord, previewId?: string) =>
  unsent
    .filter(({ _id }) => _id !== previewId)
    .map((held) => (isArrival(held, message) ? { ...held, others: [...(held.others ?? []), message._id] } : held));

/** Shows these messages in the open chat, together with the unsent ones that do not seem to have arrived. */
export function show(state: Draft<Chat>, messages: ChatMessageRecord[]) {
  const unsent = rowsOf(state.unsent);
  const isOpen = ({ SessionId }: ChatMessageRecord) => SessionId === state.currentSessionId;
  const previews = unsent.filter(isOpen);
  const arrivals = arrivalsOf(previews, messages);
  // While a message with the same text is being sent, its response can still show that the arrived one is its own.
  const isAwaited = ({ text }: ChatMessageRecord) => previews.some((held) => !held.failure && held.text === text);
  const arrived = previews.filter((held) => held.failure && arrivals.has(held._id) && !isAwaited(held));
  const left = arrived.reduce((others, { _id }) => became(others, arrivals.get(_id)!, _id), unsent);

  // Arrived messages keep the ids of their previews, so that the room keeps their rows.
  const previewOf = new Map([...arrivals].map(([id, { _id }]) => [_id, id]));
  const stored = messages.map((held) => {
    const preViewId = held.preViewId ?? previewOf.get(held._id);
    return preViewId === held.preViewId ? held : { ...held, preViewId };
  });
  state.messages = left.filter((held) => isOpen(held) && !arrivals.has(held._id)).reduceRight(insert, stored);
  state.unsent = left;
}

const shownOf = ({ messages }: Draft<Chat>) => rowsOf(messages).filter((held) => !isUnsent(held));

/** Shows a message from the server. It replaces the held one with the same id, or is inserted by its time. */
export function receive(state: Draft<Chat>, message: ChatMessageRecord) {
  if (message.SessionId !== state.currentSessionId) return;
  const messages = shownOf(state);
  const held = messages.find(({ _id }) => _id === message._id);
  const received = { ...message, preViewId: message.preViewId ?? held?.preViewId };
  show(state, held ? messages.map((other) => (other === held ? received : other)) : insert(messages, received));
}

/** The server has confirmed a preview: `message` takes its place. */
export function settle(state: Draft<Chat>, message: ChatMessageRecord, preViewId: string) {
  state.unsent = became(rowsOf(state.unsent), message, preViewId);
  // Another message may have been taken for this one.
  const passed = rowsOf(state.messages).find((held) => held.preViewId === preViewId && isStored(held));
  if (passed)
    state.messages = rowsOf(state.messages).map((held) => (held === passed ? { ...held, preViewId: undefined } : held));
  receive(state, { ...message, preViewId });
}

/**
 * Adds a message that is about to be sent. `after` notes the newest message before it, which helps to find it if the
 * response gets lost. A message that is sent again comes to the front.
 */
export function addPreview(state: Draft<Chat>, preview: ChatMessageRecord, isSentAgain = false) {
  const unsent = rowsOf(state.unsent);
  const isIt = ({ _id }: ChatMessageRecord) => _id === preview._id;
  if (!isSentAgain && unsent.some(isIt)) return;
  const isOpen = preview.SessionId === state.currentSessionId;
  const newest = isOpen ? shownOf(state).find(isStored) : undefined;
  // The clock here may be behind that of the server.
  const createdAt = Math.max(preview.createdAt ?? 0, newest?.createdAt ?? 0);
  const added = isOpen ? { after: newest?._id ?? '', ...preview, createdAt } : preview;
  state.unsent = [added, ...unsent.filter((held) => !isIt(held))];
  show(state, shownOf(state));
}

export function notePreview(state: Draft<Chat>, id: string | undefined, news: Partial<ChatMessageRecord>) {
  state.unsent = rowsOf(state.unsent).map((held) => (held._id === id ? { ...held, ...news } : held));
  show(state, shownOf(state));
}

export function dropPreview(state: Draft<Chat>, id: string) {
  state.unsent = rowsOf(state.unsent).filter(({ _id }) => _id !== id);
  show(state, shownOf(state));
}
