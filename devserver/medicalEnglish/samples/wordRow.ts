/** A word, said, translated, explained in both languages and taken apart; then an example in both languages. */
export type WordRow = [
  word: string,
  phonetics: string,
  translation: string,
  zh: string,
  en: string,
  formation: string,
  example: string,
  translatedExample: string,
];
