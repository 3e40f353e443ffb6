import type { UtdWebMessage } from './channel';

// This, too, runs in the site's pages, as text.

/** Clears an article of what the application shows itself, fills in the sign-in form, and tells which links are tapped. */
function injectedUtdDetail(isManual: boolean) {
  'show source';
  const byClass = (name: string) => document.getElementsByClassName(name)[0] as HTMLElement | undefined;
  const tell = (message: UtdWebMessage) => ReactNativeWebView.postMessage(message);
  const byId = (id: string) => document.getElementById(id) as HTMLInputElement | null;
  const remove = (element: Element | null | undefined) => {
    if (element) element.remove();
  };
  const isConsent = (element: Element | null | undefined) =>
    Boolean(element) && ['同意', '接受', 'Accept'].some((word) => element!.innerHTML.indexOf(word) >= 0);
  const loadAgain = () => location.replace(location.href);

  const agree = () => {
    const button = byClass('pure-button-primary');
    if (isConsent(button)) {
      button!.click();
      loadAgain();
    }
    const cover = byClass('dlgMovingCover');
    if (cover) cover.className = '';
  };
  const removeHeader = () => {
    remove(document.getElementsByTagName('header')[0]);
    ['tier1', 'tier2', 'tier3', 'tier4'].forEach((name) => remove(byClass(name)));
  };
  const hideAccount = () =>
    [byId('userName'), byId('password')].forEach((field) => {
      if (field) field.style.color = 'transparent';
    });
  const fill = (field: HTMLInputElement | null, value: string) => {
    if (!field) return;
    field.value = value;
    field.dispatchEvent(
      new InputEvent('input', {
        inputType: 'insertText',
        data: value,
        dataTransfer: null,
        isComposing: false,
        bubbles: true,
      }),
    );
  };
  const signIn = (username: string, password: string) => {
    if (!byId('userName')) return;
    remove(byClass('show-password-toggle'));
    remove(byClass('form-row form-links'));
    const button = byId('btnLoginSubmit');
    if (button) button.innerHTML = '登录中,请稍后...';
    hideAccount();
    fill(byId('userName'), username);
    fill(byId('password'), password);
    setTimeout(() => button && button.click(), 1000);
  };

  const receive = (event: Event) => {
    const message: UtdWebMessage = (event as MessageEvent).data;
    if (message === 'INIT_PAGE') {
      agree();
    } else if (message === 'REMOVE_NAME') {
      removeHeader();
    } else {
      try {
        const order = JSON.parse(message);
        if (order.type === 'MANUAL_LOGIN') signIn(order.username, order.password);
        removeHeader();
      } catch {
        // Not meant for the page.
      }
    }
  };
  document.addEventListener('message', receive);
  window.addEventListener('message', receive);

  document.body.addEventListener('click', (event) => {
    const tapped = event.target as Element;
    const link = tapped.closest('[href]');
    const href = (link && link.getAttribute('href')) || '';
    if (href === '/login') {
      tell('ClickLogin');
      setTimeout(() => {
        hideAccount();
        const button = byId('btnLoginSubmit');
        if (isManual && button) button.innerHTML = '点击右上角手势按钮登录';
      }, 1000);
    } else if (isConsent(tapped.closest('.pure-button-primary'))) {
      // The words alone would not do: many an article says that a patient accepts a treatment.
      loadAgain();
    } else if (link && link.tagName === 'A') {
      const address = new URL(href, location.origin).href as `http${string}`;
      if (address.indexOf('source=related_link') >= 0 && address.indexOf('#') < 0) tell(address);
    }
  });
}

export const utdDetailScript = (isManual: boolean) => `(${injectedUtdDetail})(${JSON.stringify(isManual)})`;
