import { useEffect, useRef, useState } from 'react';
import { api } from '../../services/api';
import type { SearchPrediction } from '../../state/search/searchReply';
import { useLater } from '../../utils/useLater';
import { isWorthSearching } from '../Search/useSearchKit';

interface Found {
  /** The text that the predictions belong to. */
  keyWord: string;
  predictions: readonly SearchPrediction[];
}
const NOTHING: Found = { keyWord: '', predictions: [] };

/** What the server proposes while the member types. An answer counts only while its text is the newest. */
export function usePredictions(typingPause: number) {
  const [found, setFound] = useState(NOTHING);
  const newest = useRef(0);
  const later = useLater(typingPause);

  /** From now on, answers to earlier requests are ignored. */
  const start = () => {
    later();
    newest.current += 1;
    return newest.current;
  };
  // oxlint-disable-next-line react/exhaustive-deps -- an earlier `start` does the same
  useEffect(() => () => void start(), []);

  /** Sends no request for a single Latin letter: the predictions shown stay. */
  async function ask(text: string, type?: string) {
    const number = start();
    if (!text) setFound(NOTHING);
    if (!text || !isWorthSearching(text)) return;
    const reply = await api.getSearchPredictions({ st: text, type }).catch(() => undefined);
    if (reply && number === newest.current) setFound({ keyWord: text, predictions: reply.Predictions ?? [] });
  }

  return {
    ...found,
    ask,
    askAfterPause(text: string, type?: string) {
      start();
      later(() => void ask(text.trim(), type));
    },
    hide: () => void ask(''),
  };
}
