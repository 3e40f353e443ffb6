import { call, put, select } from 'typed-redux-saga';
import { otherWindows } from '../../platform/otherWindows';
import { keptTexts } from '../../utils/keptTexts';
import { UNSENT_MESSAGES } from '../../utils/storedTexts';
import { getCurrentUserId } from '../accounts/selectors';
import { action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatMessageRecord, ChatSession, EnteredSession, SessionMessage } from './chatRecords';

interface Chat {
  unsent: ChatMessageRecord[];
}

/** The ids of all messages that this window has kept or found. */
const ownIds = new Set<string>();
const read = (kept: string | undefined): SessionMessage[] => (kept ? JSON.parse(kept) : []);
const asText = (messages: ChatMessageRecord[]) => (messages.length ? JSON.stringify(messages) : undefined);
/** What only another window of the browser has kept stays there. */
const withOthers = (own: string | undefined, stored: string | undefined) =>
  asText([...read(own), ...read(stored).filter(({ _id }) => !ownIds.has(_id))]);

/**
 * Stores the messages that have not reached the server, so that they survive a restart. On phones, pictures and voice
 * messages keep their files, too.
 */
export function keptUnsent<Session extends ChatSession, Entered extends EnteredSession>(
  { PRE_ADD_MESSAGE }: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => Chat,
) {
  function* entry() {
    return keptTexts.entryOf((yield* select(getCurrentUserId)) ?? null, UNSENT_MESSAGES + PRE_ADD_MESSAGE.SUCCESS);
  }
  return {
    /** Call this whenever a message is added to the unsent ones or leaves them. */
    *keep() {
      const { unsent } = yield* select(readChat);
      const waiting = unsent.filter(({ text, imagePath, voice }) => text || imagePath || voice);
      waiting.forEach(({ _id }) => ownIds.add(_id));
      const kept = asText(waiting);
      const place = yield* entry();
      if (kept !== keptTexts.textOf(place)) keptTexts.keep(place, kept, withOthers);
    },
    /**
     * Other windows drop a message that was sent or given up here. A text that was given up to be edited is stored
     * first, since it stands in the field alone from then on.
     */
    tellGone: (id: string) => otherWindows.tellGone(id, keptTexts.store),
    /** Puts the stored messages back into the chat as failed. Those that the chat still holds stay as they are. */
    *find() {
      const messages = read(yield* call(keptTexts.load, yield* entry()));
      messages.forEach(({ _id }) => ownIds.add(_id));
      for (const message of messages.reverse())
        yield* put(action(PRE_ADD_MESSAGE.SUCCESS, { message: { ...message, failure: true } }));
    },
  };
}
