import { escaped } from '../texts';

const STYLE = `
:root{color-scheme:light dark}
body{margin:0;font:16px/1.6 system-ui;background:Canvas;color:CanvasText}
.wk-navbar-container{display:flex;align-items:center;height:48px;box-sizing:border-box;padding:0 16px;font-weight:600}
header{padding:10px 16px;background:#14746f;color:#fff}
.tier1{padding:8px 16px;font-size:13px;opacity:.7}
main{max-width:680px;margin:auto;padding:16px 20px 40px}
h1{font-size:24px;line-height:1.3}h2{margin-top:28px;font-size:18px}h2::first-letter{text-transform:uppercase}
a{color:light-dark(#0a7ea4,#6cc5e0)}li{margin:10px 0}
form{display:grid;gap:12px;max-width:320px}input{padding:10px;font:inherit}
button{padding:10px 16px;border:0;border-radius:6px;font:inherit;background:#14746f;color:#fff}
.dlgMovingCover{position:fixed;inset:0;display:flex;align-items:center;justify-content:center;padding:24px;background:#000a}
.dlgMovingCover>div{padding:20px;border-radius:8px;background:Canvas}
.dlgMovingCover[class=""]{display:none}`;

interface Page {
  title: string;
  content: string;
  isChinese?: boolean;
  /** Added at the end of the page. */
  scripts?: string;
  /** For the pages of another site, which do not have the bars of this one. */
  isBare?: boolean;
}

const barsOf = (title: string, isChinese?: boolean) => `
<div class="wk-navbar-container"><span class="search-bar-left">${isChinese ? '临床参考' : 'Clinical reference'}</span></div>
<header>${isChinese ? '本地服务器的替代站点' : 'Stand-in site of the local server'}</header>
<div class="tier1">${escaped(title)}</div>`;

/** A page in the frame that all pages of the stand-in have. */
export const siteHtml = ({ title, content, isChinese, scripts = '', isBare }: Page) => `<!doctype html>
<html lang="${isChinese ? 'zh' : 'en'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escaped(title)}</title><style>${STYLE}</style>
<body>${isBare ? '' : barsOf(title, isChinese)}
<main>${content}</main>${scripts}</body></html>`;
