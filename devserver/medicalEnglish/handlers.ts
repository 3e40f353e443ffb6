/*
 * Answers the requests of the medical English zone: lists and details of words, the learning
 * calendar, the events shown and the quizzes. Handlers take the query and, where progress or
 * ownership matters, the member's account. Reading is not free of effects: opening a list checks
 * the member in, and opening a word marks it as learned.
 */
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import { eventsAt } from '../featured/spots';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { checkIn, dayBefore, learn, learnerOf } from './learners';
import { createQuiz, quizzes, rateOf, resultOf } from './quizzes';
import { wordRow, words } from './words';

const MODULE_SIZE = 5;
const RELATED_SIZE = 6;

/** Every day begins with another word. */
function wordsFrom(offset = 0) {
  const all = words.all();
  // Counts whole days since 1970 and wraps at the number of words: with 40 words, day 20,003
  // starts at index 3. The minimum of 1 avoids a remainder by zero, which would be NaN.
  const first = (Math.floor(Date.now() / 86_400_000) + offset) % Math.max(all.length, 1);
  return [...all.slice(first), ...all.slice(0, first)];
}

function theWord(id: string) {
  const word = words.get(id);
  if (!word) throw new Refusal('This word does not exist any more.', '该词汇已不存在。');
  return word;
}

function theQuiz(id: string, memberId: string) {
  const quiz = quizzes.get(id);
  // A missing quiz has no memberId, so it and another member's quiz end in the same refusal.
  if (quiz?.memberId !== memberId) throw new Refusal('This quiz does not exist any more.', '该测试已不存在。');
  return quiz;
}

/**
 * Months arrive counted from zero: 2026 and 8 give "2026-09", the start of the stored days.
 */
const monthText = (yr: string, mo: string) => `${yr}-${String(Number(mo) + 1).padStart(2, '0')}`;

export const medicalEnglishHandlers: Handlers = {
  /** A refresh shows other words. */
  getMedWordModule: ({ rf } = {}) => ({
    MedWords: wordsFrom(rf ? Math.floor(Date.now() / 1000) : 0)
      .slice(0, MODULE_SIZE)
      .map(wordRow),
  }),
  /** Whoever opens a list of words has learned today. */
  getDailyMedWords({ tId, ...paging }, { account }) {
    checkIn(account);
    // A category keeps the stored order; the full list is rotated by the day, so its pages fit
    // together while the day lasts.
    const wanted = tId ? words.filter(({ categoryId }) => categoryId === tId) : wordsFrom();
    return { MedWords: pageOf(wanted, paging).map(wordRow) };
  },
  getMedWordDetail({ mId }, { account }) {
    const word = theWord(mId);
    const { NewsFeedViewCount = 0 } = word;
    // learn is true only at a member's first opening, so 600 views become 601 once and stay there
    // when the same member returns.
    const { categoryId: _category, ...detail } = learn(account, mId)
      ? words.put(mId, { ...word, NewsFeedViewCount: NewsFeedViewCount + 1 })
      : word;
    return { ...detail, BookmarkId: bookmarkIdsOf(account.id, mId).BookmarkId };
  },
  getRelatedMedWords({ mId }) {
    const { categoryId } = theWord(mId);
    const related = words.filter((word) => word.categoryId === categoryId && word.kqvId !== mId);
    return { MedWords: related.slice(0, RELATED_SIZE).map(wordRow) };
  },

  getTotalCheckInDays: (_query, { account }) => ({ Total: learnerOf(account).days.length }),
  getLearnedWordsNumber: (_query, { account }) => learnerOf(account).learnedIds.length,
  getCheckedInToday: (_query, { account }) => learnerOf(account).days.includes(dayBefore()),
  getCheckInsByMonth({ yr, mo }, { account }) {
    const month = monthText(yr, mo);
    const { days } = learnerOf(account);
    // "2026-09-01" sorts after its own prefix "2026-09". Before can therefore compare whole days,
    // but After must cut them to the month, or days within the month would count as later ones.
    return {
      Summaries: days.filter((day) => day.startsWith(month)).map((DateBucket) => ({ DateBucket })),
      Before: days.some((day) => day < month),
      After: days.some((day) => day.slice(0, 7) > month),
    };
  },

  getMedWordEventList: ({ code }) =>
    eventsAt(code).map((event) => ({
      ...event,
      MedWordCount: words.filter(({ categoryId }) => categoryId === event.RouteData?.tId).length,
    })),
  getMedicalEnglishEventsListByCode: ({ code, ...paging }) => pageOf(eventsAt(code), paging),

  createWordQuiz: ({ Count }, { account }) => createQuiz(account.id, Count),
  saveUserAnswer({ QuizId, AnswerArray }, { account }) {
    // Looking the quiz up first checks its owner; new answers replace those of an earlier attempt.
    quizzes.put(QuizId, { ...theQuiz(QuizId, account.id), answers: AnswerArray });
  },
  getQuizResult: ({ qId }, { account }) => resultOf(theQuiz(qId, account.id)),
  // rateOf compares lengths strictly, so a count that arrives as text must become a number.
  countQuizCorrectRate: ({ count }, { account }) => ({ CorrectRate: rateOf(account.id, Number(count)) }),
  shareQuizSocial: () => undefined,
};
