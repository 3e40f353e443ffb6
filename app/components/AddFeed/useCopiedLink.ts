import { useEffect, useState } from 'react';
import { readClipboard } from '../../platform/clipboard';
import { extractUrl } from '../../utils/webAddresses';

/** What was copied last, when there is a web address in it. */
export function useCopiedLink(isEnabled = true) {
  const [copied, setCopied] = useState('');
  useEffect(() => {
    if (!isEnabled) return;
    let isCurrent = true;
    void readClipboard().then((text) => {
      if (isCurrent && extractUrl(text)) setCopied(text);
    });
    return () => {
      isCurrent = false;
    };
  }, [isEnabled]);
  return { copied, forget: () => setCopied('') };
}
