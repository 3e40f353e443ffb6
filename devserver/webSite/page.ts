import { escaped } from '../texts';

export interface WebPage {
  title: string;
  /** Paragraphs are a blank line apart. */
  text: string;
}

/** A plain page of text that reads well on a phone, in the light and in the dark. */
export function pageHtml({ title, text }: WebPage) {
  const paragraphs = text.split('\n\n').map((paragraph) => `<p>${escaped(paragraph)}</p>`);
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><meta name="color-scheme" content="light dark"><title>${escaped(title)}</title>
<body style="max-width:640px;margin:auto;padding:24px;font:17px/1.6 system-ui"><h1 style="font-size:26px;line-height:1.3">${escaped(title)}</h1>${paragraphs.join('')}`;
}
