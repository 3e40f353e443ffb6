import type {} from './channel';

// This, too, runs in the pages, as text.

/** Tells whether the assistant shows its first page, and takes away what the application offers itself. */
function injectedAssistant(ownSite: string) {
  'show source';
  const tell = (message: string) => ReactNativeWebView.postMessage(message);
  if (location.origin.indexOf(ownSite) >= 0) tell('OTHER_PAGE');

  const byClass = (name: string) => document.getElementsByClassName(name)[0] as Element | undefined;
  const removeOfFive = (name: string, at: number) => {
    const box = byClass(name);
    if (box && box.childNodes.length === 5) box.removeChild(box.childNodes[at]);
  };
  const check = () => {
    tell(byClass('index-page') ? 'HOME' : 'OTHER_PAGE');
    try {
      removeOfFive('comment__workshop', 4);
      removeOfFive('more-icon-content-bottom', 0);
    } catch {
      // The page is drawing itself anew.
    }
  };
  const checkLater = () => void setTimeout(check, 50);
  (['pushState', 'replaceState', 'back'] as const).forEach((name) => {
    const own = history[name] as (...given: unknown[]) => void;
    (history as unknown as Record<string, unknown>)[name] = (...given: unknown[]) => {
      checkLater();
      return own.apply(history, given);
    };
  });
  ['load', 'popstate', 'hashchange'].forEach((name) => window.addEventListener(name, checkLater));
  // Android puts the script into a page that has loaded already.
  if (document.readyState === 'complete') checkLater();
}

export const assistantScript = (ownSite: string) => `(${injectedAssistant})(${JSON.stringify(ownSite)})`;
