import { call, put, select } from 'typed-redux-saga';
import { keptTexts } from '../../utils/keptTexts';
import { getCurrentUserId } from '../accounts/selectors';
import { action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatMessage, ChatSession, EnteredSession, SessionMessage } from './chatRecords';

interface Chat {
  unsent: ChatMessage[];
}

/** What has not reached the server outlives the end of the application, too; pictures and voices with their files on phones. */
export function keptUnsent<Session extends ChatSession, Entered extends EnteredSession>(
  { PRE_ADD_MESSAGE }: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => Chat,
) {
  function* entry() {
    return keptTexts.entryOf((yield* select(getCurrentUserId)) ?? null, `unsent.${PRE_ADD_MESSAGE.SUCCESS}`);
  }
  return {
    /** To be called whenever one more waits, or one no longer does. */
    *keep() {
      const { unsent } = yield* select(readChat);
      const waiting = unsent.filter(({ text, imagePath, voice }) => text || imagePath || voice);
      const kept = waiting.length ? JSON.stringify(waiting) : undefined;
      const place = yield* entry();
      if (kept !== keptTexts.textOf(place)) keptTexts.keep(place, kept);
    },
    /** Puts them back as failed; those that are still held stay as they are. */
    *find() {
      const kept = yield* call(keptTexts.load, yield* entry());
      const messages: SessionMessage[] = kept ? JSON.parse(kept) : [];
      for (const message of messages.reverse())
        yield* put(action(PRE_ADD_MESSAGE.SUCCESS, { message: { ...message, failure: true } }));
    },
  };
}
