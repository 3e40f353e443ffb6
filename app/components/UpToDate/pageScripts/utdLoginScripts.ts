import type { UtdWebMessage } from './channel';

// These, too, run in the site's pages, as text.

/** Tells whether the site shows its articles to the member. */
export function injectedCheckLogin() {
  'show source';
  const tell = (message: UtdWebMessage) => ReactNativeWebView.postMessage(message);
  setTimeout(() => tell(document.getElementById('error500') ? 'LoginFailed' : 'Ready'), 3000);
}

/** Follows a sign-in, says on the page how it goes, and tells how it ended. */
export function injectedLogin() {
  'show source';
  const byClass = (name: string) => document.getElementsByClassName(name)[0] as HTMLElement | undefined;

  const tell = (message: UtdWebMessage) => ReactNativeWebView.postMessage(message);

  let label: HTMLElement | undefined;
  const say = (text: string) => {
    if (!label) {
      const cover = document.createElement('div');
      cover.style.cssText =
        'position:fixed;inset:0;z-index:99999;display:flex;align-items:center;justify-content:center;background:#000;opacity:0.8';
      label = document.createElement('div');
      label.style.cssText = 'padding:0 20px;color:#07BFE3;font-size:30px;text-align:center';
      cover.appendChild(label);
      document.body.appendChild(cover);
    }
    label.textContent = text;
  };
  const end = (isSignedIn: boolean) => {
    say(isSignedIn ? '登录成功! 请点击下方 关闭 按钮继续阅读' : '登录失败! 请稍后重试');
    tell(isSignedIn ? 'successful' : 'failed');
  };

  const isAccepted = () => {
    const reply = document.getElementsByTagName('pre')[0];
    const text = (reply && reply.textContent) || '';
    let value = false;
    try {
      value = JSON.parse(text).data.value === true;
    } catch {
      // No reply, or none that tells.
    }
    if (!value && text.indexOf('"httpStatus":200') < 0) return false;
    reply.textContent = '登录成功...';
    return true;
  };
  const hasAgreed = () => {
    const button = byClass('pure-button-primary');
    if (button && (button.textContent || '').indexOf('同意') >= 0) {
      button.click();
      return true;
    }
    const cover = byClass('dlgMovingCover');
    if (cover) cover.style.display = 'none';
    return false;
  };
  const hasBanner = () => {
    const banner = document.getElementById('utdMobileCme');
    if (banner) banner.remove();
    return Boolean(banner);
  };

  const check = (remaining: number) => {
    const signs = [isAccepted(), hasAgreed(), hasBanner(), Boolean(byClass('wk-more-menu'))];
    if (signs.indexOf(true) >= 0) {
      end(true);
    } else if (document.getElementById('loginForm') || remaining === 0) {
      end(false);
    } else {
      say('正在登录...');
      setTimeout(() => check(remaining - 1), remaining >= 5 ? 1000 : 2000);
    }
  };
  check(15);
}

export const preInjectedCheckLogin = `(${injectedCheckLogin})()`;
export const preInjectedLogin = `(${injectedLogin})()`;
