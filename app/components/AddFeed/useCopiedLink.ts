import { useEffect, useState } from 'react';
import { type CopiedLink, findCopiedLink } from '../../platform/clipboard';

/** What was copied last, when there is a web address in it. */
export function useCopiedLink(isEnabled = true) {
  const [copied, setCopied] = useState<CopiedLink>();
  useEffect(() => {
    if (!isEnabled) return;
    let isCurrent = true;
    findCopiedLink()
      .then((found) => isCurrent && setCopied(found))
      .catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [isEnabled]);
  return { copied, forget: () => setCopied(undefined) };
}
