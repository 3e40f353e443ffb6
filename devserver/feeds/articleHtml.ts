import type { SampleArticle } from './samples/sampleArticle';

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
const paragraph = (text: string) => `<p>${escaped(text)}</p>`;

function blockHtml(block: string) {
  if (block.startsWith('## ')) return `<h3>${escaped(block.slice(3))}</h3>`;
  if (block.startsWith('> ')) return `<blockquote>${escaped(block.slice(2))}</blockquote>`;
  if (block.startsWith('- '))
    return `<ul>${block
      .split('\n')
      .map((entry) => `<li>${escaped(entry.slice(2))}</li>`)
      .join('')}</ul>`;
  return paragraph(block);
}

/**
 * The paragraphs come in the order that the application styles them by: author and source first in a reprinted article,
 * the copyright last in every article.
 */
export function articleHtml({ text, lang, author, source }: SampleArticle) {
  const isEnglish = lang === 'en';
  const origin = author
    ? [
        paragraph(isEnglish ? `Text: ${author}` : `作者：${author}`),
        paragraph(isEnglish ? `First published in: ${source}` : `来源：${source}`),
      ]
    : [];
  const rights = isEnglish
    ? 'For professional exchange and general education. It does not replace the judgement of the treating team.'
    : '本文用于专业交流与健康教育，不能代替诊疗团队的判断。';
  return [...origin, ...text.trim().split(/\n\n+/).map(blockHtml), paragraph(rights)].join('');
}
