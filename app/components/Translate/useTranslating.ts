import { useEffect, useState } from 'react';

/** After this time without a translation it can be asked for again. */
const PATIENCE = 30_000;

/** Whether the translation of a text is on its way, and the function that says it was asked for. */
export function useTranslating(id: string, isThere: boolean) {
  const [asked, setAsked] = useState<string>();
  if (isThere && asked === id) setAsked(undefined);
  const translating = asked === id && !isThere;

  useEffect(() => {
    if (!translating) return;
    const timer = setTimeout(() => setAsked(undefined), PATIENCE);
    return () => clearTimeout(timer);
  }, [translating]);
  return [translating, () => setAsked(id)] as const;
}
