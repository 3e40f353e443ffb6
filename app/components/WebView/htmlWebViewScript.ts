import { config } from '../../services/config';
import { WEBVIEW_TYPE } from '../../services/constants/content';
import { ThemeColors } from '../../theme/palette';

/** The channel from the page to the application. */
declare const ReactNativeWebView: { postMessage(text: string): void };

// The functions below run in the page, as text: they see nothing of this module, and the phones' engine has their text
// only when they begin with 'show source'.

function preparePage(isArticle: boolean, linkColour: string, defaultCover: string) {
  'show source';
  const recolour = (event: Event) => {
    try {
      const colours = JSON.parse((event as MessageEvent).data);
      document.body.style.backgroundColor = colours.backgroundColor;
      document.body.style.color = colours.fontColor;
    } catch {
      // Not meant for the page.
    }
  };
  window.addEventListener('message', recolour);
  document.addEventListener('message', recolour);

  // The page cannot be moved sideways, so tables that are too wide are made smaller. The page may get its width only
  // later.
  const fitTables = () =>
    document.querySelectorAll('table').forEach((table) => {
      table.style.zoom = '';
      const room = document.body.clientWidth / table.offsetWidth;
      // A little smaller than the room, since lines and letters shrink by whole points only.
      if (room > 0 && room < 1) table.style.zoom = String(room * 0.97);
    });
  fitTables();
  window.addEventListener('resize', fitTables);

  document.querySelectorAll('iframe').forEach((frame) => frame.removeAttribute('autoplay'));

  document.querySelectorAll('video').forEach((video) => {
    video.removeAttribute('autoplay');
    video.setAttribute('playsinline', '');
    video.setAttribute('webkit-playsinline', '');
    video.setAttribute('x5-video-player-type', 'h5');
    const cover = new Image();
    cover.onload = () => (video.poster = cover.src);
    cover.onerror = () => (video.poster = defaultCover);
    cover.src = `${video.currentSrc || video.src}`.replace('/media/video/', '/static/img/post/') + '.jpg';
  });

  document.querySelectorAll('a').forEach((link) => {
    if (isArticle) {
      link.style.color = (link.parentElement && link.parentElement.style.color) || linkColour;
      link.style.textDecoration = 'underline';
    } else {
      link.style.color = 'inherit';
    }
    link.addEventListener('click', (event) => {
      event.preventDefault();
      ReactNativeWebView.postMessage(link.getAttribute('href') || '');
    });
  });
}

function reportHeight() {
  'show source';
  let width = window.innerWidth;
  const report = () => {
    setTimeout(() => {
      const height = document.body.scrollHeight;
      if (height) ReactNativeWebView.postMessage(String(height));
      // Covered by another scene the page has no height; its next frame is drawn when it is seen again.
      else requestAnimationFrame(report);
    }, 150);
  };
  report();
  // Pictures that arrive late make the page longer, another width breaks its lines anew.
  window.addEventListener('load', report);
  window.addEventListener('resize', () => {
    if (window.innerWidth !== width) report();
    width = window.innerWidth;
  });
}

/** Quiets videos and turns taps on links into messages. */
export function htmlWebViewScript(type: string) {
  const given = [
    type === WEBVIEW_TYPE.ARTICLE,
    ThemeColors.theme,
    `${config.ossPath}/static/img/article_video_cover.png`,
  ];
  return `(${preparePage})(${given.map((value) => JSON.stringify(value)).join()})`;
}

/** The page's own script, whose failure must not keep the page from telling its height. */
export const withHeightReport = (script: string) => `try{${script}}catch(error){}(${reportHeight})()`;
