import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../state/rootReducer';
import { keptTexts } from './keptTexts';

/**
 * The text of a longer field, which nobody should have to type twice. It is kept, encrypted and for this member alone,
 * until `forget` is called: once it is sent, or given up. It outlives the end of the application and an expired session.
 *
 * `initial` is what the field shows while there is nothing to keep; it may arrive later. Give each thing that is written
 * about a key of its own: `comment.${FeedItemId}`.
 */
export function useKeptText(key: string, initial = '') {
  const userId = useSelector(({ users }: RootState) => users.userId);
  const entry = keptTexts.entryOf(userId, key);
  const kept = useSyncExternalStore(keptTexts.subscribe, () => keptTexts.textOf(entry));
  const load = useCallback(() => keptTexts.load(entry), [entry]);
  useEffect(() => void load(), [load]);

  const setText = useCallback(
    (change: string | ((held: string) => string)) => {
      const text = typeof change === 'string' ? change : change(keptTexts.textOf(entry) ?? initial);
      keptTexts.keep(entry, text === initial ? undefined : text);
    },
    [entry, initial],
  );
  /** Called with the text that was sent, it keeps what has been typed since. */
  const forget = useCallback(
    (sent?: string) => {
      if (sent === undefined || sent === keptTexts.textOf(entry)) keptTexts.keep(entry, undefined);
    },
    [entry],
  );
  /** The same for a form, together with the texts of its inner pages. */
  const forgetForm = useCallback(
    (sent: string) => {
      if (sent === (keptTexts.textOf(entry) ?? '')) void keptTexts.forgetForm(entry);
    },
    [entry],
  );
  /** The text at this moment, for callbacks that run after the last render. */
  const textNow = useCallback(() => keptTexts.textOf(entry) ?? initial, [entry, initial]);
  return { text: kept ?? initial, textNow, load, setText, forget, forgetForm };
}
