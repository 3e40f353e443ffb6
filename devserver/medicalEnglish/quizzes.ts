/*
 * Builds word quizzes, keeps them and works out their results. Creating a quiz stores only the ids
 * of its words, while the questions go straight to the caller. Once answers are saved with the
 * quiz, right and wrong are worked out from the current words at every request, so no score is
 * stored.
 */
import { randomUUID } from 'node:crypto';
import type { QuizAnswer, QuizQuestion, QuizResultRecord } from '../../app/state/medicalEnglish/wordQuiz';
import { shuffle } from '../../app/utils/lists';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { collection } from '../records';
import { type StoredWord, words } from './words';

const FALSE_ANSWERS = 3;

interface StoredQuiz {
  QuizId: string;
  memberId: string;
  wordIds: string[];
  /** The answers of the last time that the quiz was taken. */
  answers?: QuizAnswer[];
}
export const quizzes = collection<StoredQuiz>('word-quiz');

function questionOf(word: StoredWord, memberId: string): QuizQuestion {
  const { kqvId, Word, PhoneticAlphabet, Pronunciation, Translation = '', Explanation } = word;
  // The set merges equal translations, and deleting the right one keeps a synonym from being
  // offered as a false answer. With few distinct translations, fewer than three remain.
  const others = new Set(words.all().map((other) => other.Translation ?? ''));
  others.delete(Translation);
  return {
    MedWordId: kqvId,
    Word,
    PhoneticAlphabet,
    Pronunciation,
    Translation,
    StandardAnswer: Translation,
    FalseAnswers: shuffle([...others]).slice(0, FALSE_ANSWERS),
    Explanation,
    BookmarkId: bookmarkIdsOf(memberId, kqvId).BookmarkId,
  };
}

export function createQuiz(memberId: string, count: number) {
  // When the count exceeds the stock, the quiz is simply shorter.
  const chosen = shuffle(words.all()).slice(0, count);
  const QuizId = randomUUID();
  quizzes.put(QuizId, { QuizId, memberId, wordIds: chosen.map(({ kqvId }) => kqvId) });
  return { QuizId, Questions: chosen.map((word) => questionOf(word, memberId)) };
}

/**
 * Rounds to one decimal: 7 of 9 gives 778 / 10 = 77.8. An empty quiz gives 0 instead of a division
 * by zero.
 */
const percent = (part: number, whole: number) => (whole ? Math.round((1000 * part) / whole) / 10 : 0);

export function resultOf({ wordIds, answers = [] }: StoredQuiz): QuizResultRecord {
  const answered = new Map(answers.map(({ MedWordId, Answer }) => [MedWordId, Answer]));
  // Words deleted since the quiz was made drop out here, and so out of the total as well.
  const asked = wordIds.flatMap((id) => words.get(id) ?? []);
  const isRight = ({ kqvId, Translation }: StoredWord) => answered.get(kqvId) === Translation;
  const row = ({ kqvId: EntityId, Word, PhoneticAlphabet, Translation }: StoredWord) => ({
    EntityId,
    Word,
    PhoneticAlphabet,
    Translation,
  });
  const CorrectList = asked.filter(isRight).map(row);
  const FalseList = asked.filter((word) => !isRight(word)).map(row);
  return {
    QuizResult: percent(CorrectList.length, asked.length),
    TotalCount: asked.length,
    CorrectCount: CorrectList.length,
    CorrectList,
    FalseCount: FalseList.length,
    FalseList,
  };
}

/** The share of right answers in all quizzes of that length, from 0 to 1. */
export function rateOf(memberId: string, count: number) {
  // Quizzes without saved answers are left out, or each would count as entirely wrong.
  const results = quizzes
    .filter((quiz) => quiz.memberId === memberId && quiz.wordIds.length === count && Boolean(quiz.answers))
    .map(resultOf);
  const right = results.reduce((sum, { CorrectCount = 0 }) => sum + CorrectCount, 0);
  // Two quizzes of ten with 8 and 9 right give 17 / 20 = 0.85; without any results it is 0.
  return results.length ? right / (results.length * count) : 0;
}
