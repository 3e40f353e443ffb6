import { Refusal } from '../handlers';
import type { WrittenText } from './feedItems';

/** Undetermined for a text without letters, such as a row of emoji. */
export const languageOf = (text: string) => (/[\u3400-\u9fff]/.test(text) ? 'zh' : /[a-z]/i.test(text) ? 'en' : 'und');

export function writtenText(text: string, most: number): WrittenText {
  if (!text.trim()) throw new Refusal('Please write something first.', '请先输入内容。');
  if (text.length > most) throw new Refusal(`Please keep it below ${most} characters.`, `请不要超过 ${most} 个字符。`);
  return { text, lang: languageOf(text) };
}

/** The sample texts are there in both languages; what members write here has no translator. */
export function translationOf(written: WrittenText | undefined, language: string) {
  const translation = written?.translations?.[language];
  if (!translation)
    throw new Refusal(
      'The local server can only translate its own sample texts.',
      '本地服务器只能翻译自带的示例内容。',
    );
  return { [language]: translation };
}
