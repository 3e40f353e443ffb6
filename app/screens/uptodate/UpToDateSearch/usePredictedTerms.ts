import { useEffect, useRef, useState } from 'react';
import { cleanedTerm, findTerms } from '../../../components/UpToDate/siteSearch';
import { showError } from '../../../utils/rootToast';
import { TYPING_PAUSE, useLater } from '../../../utils/useLater';

/** Terms that the site proposes while the member types. They lie over the results until `leave`. */
export function usePredictedTerms() {
  const [searching, setSearching] = useState(false);
  const [terms, setTerms] = useState<readonly string[]>();
  const newest = useRef(0);
  const later = useLater(TYPING_PAUSE);
  const drop = () => {
    newest.current++;
    later();
  };
  useEffect(() => () => void newest.current++, []);

  const ask = async (text: string) => {
    const number = ++newest.current;
    const term = cleanedTerm(text);
    if (!term) return setSearching(false);
    const found = await findTerms(term).catch(showError);
    if (number !== newest.current) return;
    setTerms(found || undefined);
    setSearching(true);
  };
  return {
    searching,
    terms,
    ask,
    /** The member types, or is back in the field. */
    predict: (text: string) => later(() => void ask(text)),
    show: () => setSearching(true),
    /** Goes back to the results; no answer that is still on its way covers them. */
    leave() {
      drop();
      setSearching(false);
    },
  };
}
