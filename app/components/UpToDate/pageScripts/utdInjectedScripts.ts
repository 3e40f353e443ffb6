import type { UtdWebMessage } from './channel';

// The functions below run in the site's pages, as text: they see nothing of this module, and the phones' engine has
// their text only when they begin with 'show source'.

/** Prepares the hidden page of the clinical reference, and tells when it is ready. */
export function injectedUtdPage() {
  'show source';
  const byClass = (name: string) => document.getElementsByClassName(name)[0] as HTMLElement | undefined;
  const hide = (name: string) => {
    const element = byClass(name);
    if (element) element.style.display = 'none';
    return Boolean(element);
  };
  const colour = (name: string, backgroundColor: string) => {
    const element = byClass(name);
    if (element) element.style.backgroundColor = backgroundColor;
    return Boolean(element);
  };
  const agree = (words: string[]) => {
    const button = byClass('pure-button-primary');
    const text = (button && button.textContent) || '';
    if (!button || !words.some((word) => text.indexOf(word) >= 0)) return false;
    button.click();
    location.reload();
    return true;
  };
  const removeBanner = () => {
    const banner = document.getElementById('utdMobileCme');
    if (banner) banner.remove();
    return Boolean(banner);
  };
  const restyleBar = () => {
    colour('newsearch-submit', '#07BFE3');
    const left = byClass('search-bar-left');
    colour('wk-navbar-container', left ? 'gray' : 'white');
    if (left) left.style.color = 'black';
  };

  const receive = (event: Event) => {
    const message: UtdWebMessage = (event as MessageEvent).data;
    if (message === 'INIT_PAGE') {
      restyleBar();
      hide('wk-more-menu');
    } else if (message === 'REMOVE_NAME') {
      removeBanner();
    } else if (!agree(['同意'])) {
      hide('dlgMovingCover');
    }
  };
  document.addEventListener('message', receive);
  window.addEventListener('message', receive);

  const tell = (message: UtdWebMessage) => ReactNativeWebView.postMessage(message);
  if (document.getElementById('loginHeader')) {
    setTimeout(() => tell('LoginFailed'), 1000);
    return;
  }
  if (agree(['同意', '接受', 'Accept'])) return;
  hide('dlgMovingCover');

  const tidyLater = (restyles: boolean) =>
    setTimeout(() => {
      removeBanner();
      if (restyles) restyleBar();
    }, 50);
  const follow = (name: 'pushState' | 'replaceState' | 'back', restyles: boolean) => {
    const own = history[name] as (...given: unknown[]) => void;
    (history as unknown as Record<string, unknown>)[name] = (...given: unknown[]) => {
      tidyLater(restyles);
      return own.apply(history, given);
    };
  };
  follow('pushState', true);
  follow('replaceState', false);
  follow('back', true);
  ['load', 'popstate', 'hashchange'].forEach((name) => window.addEventListener(name, () => tidyLater(false)));

  if (document.getElementById('utdMobileCme')) {
    colour('wk-navbar-container', 'white');
    colour('newsearch-submit', '#07BFE3');
    removeBanner();
    tell('Name');
  }
  if (byClass('wk-navbar-container')) setTimeout(() => tell('Ready'), 1000);
  if (hide('wk-more-menu')) tell('More');
}

export const preInjectedUtdPage = `(${injectedUtdPage})()`;
