import { WEBVIEW_TYPE, type WebViewType } from '../../services/constants/content';
import { ThemeColors } from '../../theme/palette';

interface Fragment {
  htmlContent: string;
  type: WebViewType;
  backgroundColor?: string;
  fontColor?: string;
  /** Of the lines that name author and source. */
  sourceColor?: string;
  /** Of the line that tells of the rights. */
  copyColor?: string;
}

/** Font size and line height, in pixels. */
const fonts: Partial<Record<WebViewType, [size: number, lineHeight: number]>> = {
  [WEBVIEW_TYPE.MED_WORD]: [11, 13],
  [WEBVIEW_TYPE.COURSE_INTRODUCTION]: [16, 24],
  [WEBVIEW_TYPE.MEDICINE]: [14, 20],
};

const round = (shape: string) =>
  `url("data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><circle cx="16" cy="16" r="16" fill="${ThemeColors.theme}"/><path d="${shape}" fill="#fff"/></svg>`,
  )}")`;
const PLAY = round('M13 10l10 6-10 6z');
const PAUSE = round('M11 10h4v12h-4zM17 10h4v12h-4z');

const colour = (name: 'color' | 'background-color', value?: string) => (value ? `${name}:${value};` : '');

/**
 * For texts on medicines, with their tables of doses. A table never gets wider than the screen: its last column would be
 * cut off, often with the highest dose. No number breaks over two lines: 125 would look like 12.
 */
const MEDICINE_STYLES = `
body { padding-bottom: 0; }
p, ul, ol, table { margin: 0 0 8px; }
p, li, td, th { line-height: 22px; }
body * { max-width: 100% !important; white-space: normal !important; }
table { width: 100% !important; min-width: 0 !important; table-layout: auto !important; }
col, th, td { width: auto !important; min-width: 0 !important; }
td { overflow-wrap: normal; }
ul, ol { padding-left: 20px; }
h1, h2, h3, h4 { margin: 12px 0 6px; font-size: 14px; line-height: 22px; }
th, td { border-color: rgba(140, 140, 140, 0.4); text-align: left; vertical-align: top; }
th { font-weight: 500; background-color: rgba(140, 140, 140, 0.12); }`;

/** A <meta> element in a text could send the reader on to another page. */
const withoutMeta = (html: string) => html.replace(/<meta/gi, '<x-meta');

/** The page around a fragment of rich text. */
export function htmlWebViewTemplate({
  htmlContent,
  type,
  backgroundColor,
  fontColor,
  sourceColor,
  copyColor,
}: Fragment) {
  const [fontSize, lineHeight] = fonts[type] ?? [14, 24];
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0,minimum-scale=1.0, user-scalable=0">
<style>
html { display: flex; flex-direction: column; overflow: hidden; ${colour('background-color', backgroundColor)} }
body {
  margin: 0; padding-bottom: 10px; overflow: hidden; ${colour('color', fontColor)}
  font: ${fontSize}px/${lineHeight}px PingFangSC-Regular, -apple-system, "Segoe UI", Roboto, Helvetica, Arial, sans-serif;
  text-align: justify; overflow-wrap: anywhere;
}
div { line-height: 16px; }
img { max-width: 100%; }
audio { width: 100%; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 4px; border: 1px solid #e8e8e8; }
iframe, video { width: 100%; height: 210px; }
.videoCover { display: block; width: 100%; height: 200px; }
.customAudio { display: flex; align-items: center; }
.audioBarContainer { flex: 1; margin-left: 15px; }
.times { display: flex; justify-content: space-between; height: 17px; }
.audioProgress { position: relative; height: 3px; margin-top: 4px; border-radius: 3px; background-color: ${ThemeColors.lightBlue}; }
.currentProgress { position: absolute; left: 0; width: 10%; height: 3px; border-radius: 3px; background-color: ${ThemeColors.theme}; }
.controlBtn { width: 32px; height: 32px; border: 0; border-radius: 50%; background: ${PLAY} center / cover; }
.controlBtn.paused { background-image: ${PAUSE}; }
.author, .source, .copyright { line-height: 16px; }
.author { margin-bottom: 0; }
.source { margin-top: 0; margin-bottom: 2em; }
.copyright { margin: 2em 0 10px; }
.author span, .source span { ${colour('color', sourceColor)} }
.copyright span { ${colour('color', copyColor)} }${type === WEBVIEW_TYPE.MEDICINE ? MEDICINE_STYLES : ''}
</style>
</head>
<body>${withoutMeta(htmlContent)}</body>
</html>`;
}
