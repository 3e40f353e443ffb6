/*
 * Turns the compact rows of the sample tables into full word records and stores them. The id of a
 * word is made from its English text, and the names of its sound files and its extras hang on that
 * id. Building the records is kept apart from storing them, so that the script that speaks the
 * words can use the same list without touching the collection.
 */
import type { MedWordDetail } from '../../app/state/medicalEnglish/medWord';
import { numberOf } from '../pictures/brush';
import { examinationWords } from './samples/examinationWords';
import { medicineWords } from './samples/medicineWords';
import { painWords } from './samples/painWords';
import { surgeryWords } from './samples/surgeryWords';
import { wardWords } from './samples/wardWords';
import type { WordRow } from './samples/wordRow';
import { type StoredWord, words } from './words';

/**
 * These keys become each word's categoryId and must match the ids that the sample zone puts into
 * its routes.
 */
const categories: Record<string, WordRow[]> = {
  'words-ward': wardWords,
  'words-pain': painWords,
  'words-examination': examinationWords,
  'words-medicines': medicineWords,
  'words-surgery': surgeryWords,
};

/** Pictures with what is written below them, and where a word was taken from. The last source is too short to show. */
const extras: Record<string, Partial<MedWordDetail>> = {
  'ward-round': { ImageFileName: 'ward-round.jpg', ImageDescription: 'The ward round stops at every bed.' },
  'range-of-motion': { ImageFileName: 'walk-stairs.jpg', ImageDescription: 'Stairs need ninety degrees of the knee.' },
  'nerve-block': { ImageFileName: 'nerve-ultrasound.jpg' },
  handover: { Source: '<p>From the glossary of the Halvora night teams, second edition</p>' },
  tender: { Source: '<p></p>' },
};

/**
 * "Range of motion" becomes "range-of-motion". The keys of the extras must be written in this form
 * to be found.
 */
const slugOf = (word: string) => word.toLowerCase().replace(/\W+/g, '-');

function wordOf(categoryId: string, row: WordRow): StoredWord {
  const [Word, PhoneticAlphabet, Translation, zh, en, Formation, English, Chinese] = row;
  const kqvId = slugOf(Word);
  const basics = {
    kqvId,
    categoryId,
    Word,
    PhoneticAlphabet,
    Translation,
    Pronunciation: `${kqvId}.mp3`,
    NewsFeedViewCount: 600 + (numberOf(Word) % 900),
  };
  // A row without an example yields a word with the basics only, without explanation, formation or
  // extras.
  if (!English) return basics;
  const Examples = [{ English, Chinese, Audio: `${kqvId}-example.mp3` }];
  // Extras come last, so they would win over a field of the same name; a word without any adds
  // nothing.
  return { ...basics, Explanation: { zh, en }, Formation, Examples, ...extras[kqvId] };
}

export const sampleWords = () =>
  Object.entries(categories).flatMap(([categoryId, rows]) => rows.map((row) => wordOf(categoryId, row)));

export const addSampleWords = () => {
  // Words whose ids coincide would share one key, even across categories.
  for (const word of sampleWords()) words.put(word.kqvId, word);
};
