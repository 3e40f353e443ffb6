/*
 * Runs the medical English requests through a store with a mocked `api` and checks the state that
 * they leave. Most cases concern order: a save that fails, a result that comes late, or two saves
 * under way at once. Replies are queued before the dispatch that uses them, and `settle` is
 * awaited before the outcome is read.
 */
import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { createWordQuiz, getDailyMedWords, getQuizResult, saveUserAnswer, syncMedWord } from './actions';

// Jest hoists these calls above the imports, so the `api` imported here is already the mock.
jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const quiz = (QuizId: string) => ({ QuizId, Questions: [{ MedWordId: 'dose' }] });
const answers = (QuizId: string) => saveUserAnswer({ QuizId, AnswerArray: [{ MedWordId: 'dose', Answer: '剂量' }] });

test('a result stands only under the answers that it belongs to', async () => {
  const store = signedInStore();
  // Reads the store anew at each call, as a state kept from before a dispatch would be out of
  // date.
  const shown = () => store.getState().medicalEnglish;
  const take = async (id: string) => {
    jest.mocked(api.createWordQuiz).mockResolvedValueOnce(quiz(id));
    store.dispatch(createWordQuiz({ Random: true, Count: 10 }));
    await settle();
  };
  await take('first');
  jest.mocked(api.saveUserAnswer).mockResolvedValueOnce();
  jest.mocked(api.getQuizResult).mockResolvedValueOnce({ QuizResult: 90 });
  store.dispatch(answers('first'));
  // Checked before `settle`, because the request itself sets the flag, ahead of any reply.
  expect(shown().loading).toBe(true);
  await settle();
  expect(shown()).toMatchObject({ loading: false, examResult: { QuizResult: 90 } });

  // Taken again, and the answers are lost.
  jest.mocked(api.saveUserAnswer).mockRejectedValueOnce(new Error('no network'));
  store.dispatch(answers('first'));
  await settle();
  // The 90 of the first round is gone: the request cleared it, and the failed save brought no new
  // result.
  expect(shown()).toMatchObject({ loading: false, examResult: undefined });

  // Its result comes when another quiz is being taken.
  let answer = (_result: object) => undefined as void;
  jest.mocked(api.saveUserAnswer).mockResolvedValueOnce();
  // The promise stays open and its `resolve` is kept, so the test decides when the result arrives.
  jest.mocked(api.getQuizResult).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  store.dispatch(answers('first'));
  await take('second');
  // The second quiz is in place by now, so a 10 in the state could come only from this late reply.
  answer({ QuizResult: 10 });
  await settle();
  expect(shown().examResult).toBeUndefined();
});

test('answers that have arrived are not sent again for a result that could not be read', async () => {
  const store = signedInStore();
  const shown = () => store.getState().medicalEnglish;
  jest.mocked(api.saveUserAnswer).mockResolvedValue();
  // The first reading fails and the second gives 70, while the save succeeds whenever it is
  // called.
  jest.mocked(api.getQuizResult).mockRejectedValueOnce(new Error('busy')).mockResolvedValueOnce({ QuizResult: 70 });
  store.dispatch(answers('done'));
  expect(shown().examAnswers).toMatchObject({ QuizId: 'done' });
  await settle();
  // Since the save went through, no answers are kept for sending, even though the result is
  // missing.
  expect(shown()).toMatchObject({ loading: false, examAnswers: undefined, examResult: undefined });
  store.dispatch(getQuizResult({ qId: 'done' }));
  await settle();
  expect(shown()).toMatchObject({ loading: false, examResult: { QuizResult: 70 } });
});

test('answers wait to be sent again, whatever comes of an earlier quiz meanwhile', async () => {
  const store = signedInStore();
  let arrive = () => {};
  jest
    .mocked(api.saveUserAnswer)
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve as () => void)))
    .mockRejectedValueOnce(new Error('no network'));
  jest.mocked(api.getQuizResult).mockResolvedValueOnce({ QuizResult: 90 });
  // This save stays open while the next one starts, so `examAnswers` already holds "lost" when
  // "slow" arrives.
  store.dispatch(answers('slow'));
  store.dispatch(answers('lost'));
  arrive();
  await settle();
  // A result request for "slow" does not match the id of the kept answers, so those of "lost"
  // remain.
  expect(store.getState().medicalEnglish).toMatchObject({ loading: false, examAnswers: { QuizId: 'lost' } });
});

test('the words of the day come page by page, and show how often each was looked at since', async () => {
  const store = signedInStore();
  const read = async (skip: number, length: number) => {
    // Ids go on from `skip`, so the second page holds "10" to "18" and no id occurs twice.
    const MedWords = Array.from({ length }, (_, index) => ({ kqvId: `${skip + index}`, NewsFeedViewCount: 1 }));
    jest.mocked(api.getDailyMedWords).mockResolvedValueOnce({ MedWords });
    store.dispatch(getDailyMedWords({ skip }));
    await settle();
    const { medWords, canLoadMoreMedWords } = store.getState().medicalEnglish;
    return [medWords.length, canLoadMoreMedWords];
  };
  // A full page of 10 suggests more to come; the next brings 9, which makes 19 words and ends the
  // list.
  expect(await read(0, 10)).toEqual([10, true]);
  expect(await read(10, 9)).toEqual([19, false]);
  // The word "12" lies on the second page, so the change has to reach words that were added later.
  store.dispatch(syncMedWord({ kqvId: '12', NewsFeedViewCount: 8 }));
  const changed = store.getState().medicalEnglish.medWords.filter((word) => word.NewsFeedViewCount === 8);
  expect(changed).toEqual([{ kqvId: '12', NewsFeedViewCount: 8 }]);
  // Reading from 0 starts over: 3 words remain, not 22.
  expect(await read(0, 3)).toEqual([3, false]);
});

test('a quiz that cannot be made does not leave the one before it in its place, and can be asked for again', async () => {
  const store = signedInStore({
    medicalEnglish: { examActivity: { QuizId: 'old' }, examMedWords: quiz('old').Questions },
  });
  jest.mocked(api.createWordQuiz).mockRejectedValueOnce(new Error('busy'));
  store.dispatch(createWordQuiz({ Random: true, Count: 20 }));
  await settle();
  // The old questions are dropped on request, and the failure keeps what was asked for, here 20
  // words, so that it can be repeated.
  expect(store.getState().medicalEnglish).toMatchObject({
    examMedWords: [],
    examMedWordsLoading: false,
    failedQuiz: { Count: 20 },
  });
});
