import { call, put, select } from 'typed-redux-saga';
import { keptTexts } from '../../utils/keptTexts';
import { UNSENT_MESSAGES } from '../../utils/storedTexts';
import { getCurrentUserId } from '../accounts/selectors';
import { action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatMessageRecord, ChatSession, EnteredSession, SessionMessage } from './chatRecords';

interface Chat {
  unsent: ChatMessageRecord[];
}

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
      const kept = waiting.length ? JSON.stringify(waiting) : undefined;
      const place = yield* entry();
      if (kept !== keptTexts.textOf(place)) keptTexts.keep(place, kept);
    },
    /** Puts the stored messages back into the chat as failed. Those that the chat still holds stay as they are. */
    *find() {
      const kept = yield* call(keptTexts.load, yield* entry());
      const messages: SessionMessage[] = kept ? JSON.parse(kept) : [];
      for (const message of messages.reverse())
        yield* put(action(PRE_ADD_MESSAGE.SUCCESS, { message: { ...message, failure: true } }));
    },
  };
}
