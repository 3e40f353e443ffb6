import { assistantScript } from '../../app/components/UpToDate/pageScripts/assistantScript';
import { utdDetailScript } from '../../app/components/UpToDate/pageScripts/utdDetailScript';
import { preInjectedLogin } from '../../app/components/UpToDate/pageScripts/utdLoginScripts';

export const framedScripts = {
  article: utdDetailScript(false),
  login: preInjectedLogin,
  assistant: assistantScript('halvora'),
};

/** The compiler of this server names functions by a helper that the pages do not have. */
const HELPER = 'var __name=function(given){return given};';
const CHANNEL = 'window.ReactNativeWebView={postMessage:function(text){parent.postMessage(text,"*")}};';

/**
 * On phones the application adds its scripts to the pages. A browser does not allow that. There the server's pages
 * include the scripts when they are shown inside the application.
 */
export const framedScript = (script: keyof typeof framedScripts) =>
  `<script>${HELPER}${CHANNEL}${framedScripts[script].replaceAll('</', '<\\/')}</script>`;
