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
  /** With the text that was sent: what has been typed since then stays. */
  const forget = useCallback(
    (sent?: string) => {
      if (sent === undefined || sent === keptTexts.textOf(entry)) keptTexts.keep(entry, undefined);
    },
    [entry],
  );
  /** The same for a form, with what belongs to it. */
  const forgetForm = useCallback(
    (sent: string) => {
      if (sent === (keptTexts.textOf(entry) ?? '')) void keptTexts.forgetForm(entry);
    },
    [entry],
  );
  /** For whoever comes back to the text later than the last drawing. */
  const textNow = useCallback(() => keptTexts.textOf(entry) ?? initial, [entry, initial]);
  return { text: kept ?? initial, textNow, load, setText, forget, forgetForm };
}
