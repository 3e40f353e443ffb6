/*
 * Compares the whole string that `markArticle` returns for each article type.
 */
import { markArticle } from './articleMarks';

test.each([
  [
    'Reprinted',
    '<p>a</p><p>s</p><p>t</p><p>c</p>',
    '<p class="author">a</p><p class="source">s</p><p>t</p><p class="copyright">c</p>',
  ],
  ['Original', '<p>t</p><p>c</p>', '<p>t</p><p class="copyright">c</p>'],
  ['Default', '<p>t</p><p>c</p>', '<p>t</p><p>c</p>'],
  [undefined, '<p>t</p>', '<p>t</p>'],
  ['Reprinted', '<p>a</p>', '<p class="author">a</p>'],
  ['Reprinted', 'no paragraph', 'no paragraph'],
  ['Original', undefined, ''],
])('an article of type %s: %s', (type, html, marked) => {
  expect(markArticle(html, type)).toBe(marked);
});
