import { api } from '../../services/api';
import { settle, signedInStore } from '../testStore';
import { createWordQuiz, saveUserAnswer } from './actions';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const quiz = (QuizId: string) => ({ QuizId, Questions: [{ MedWordId: 'dose' }] });
const answers = (QuizId: string) => saveUserAnswer({ QuizId, AnswerArray: [{ MedWordId: 'dose', Answer: '剂量' }] });

test('a result stands only under the answers that it belongs to', async () => {
  const store = signedInStore();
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
  expect(shown().loading).toBe(true);
  await settle();
  expect(shown()).toMatchObject({ loading: false, examResult: { QuizResult: 90 } });

  // Taken again, and the answers are lost.
  jest.mocked(api.saveUserAnswer).mockRejectedValueOnce(new Error('no network'));
  store.dispatch(answers('first'));
  await settle();
  expect(shown()).toMatchObject({ loading: false, examResult: undefined });

  // Its result comes when another quiz is being taken.
  let answer = (_result: object) => undefined as void;
  jest.mocked(api.saveUserAnswer).mockResolvedValueOnce();
  jest.mocked(api.getQuizResult).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  store.dispatch(answers('first'));
  await take('second');
  answer({ QuizResult: 10 });
  await settle();
  expect(shown().examResult).toBeUndefined();
});

test('a quiz that cannot be made does not leave the one before it in its place, and can be asked for again', async () => {
  const store = signedInStore({
    medicalEnglish: { examActivity: { QuizId: 'old' }, examMedWords: quiz('old').Questions },
  });
  jest.mocked(api.createWordQuiz).mockRejectedValueOnce(new Error('busy'));
  store.dispatch(createWordQuiz({ Random: true, Count: 20 }));
  await settle();
  expect(store.getState().medicalEnglish).toMatchObject({
    examMedWords: [],
    examMedWordsLoading: false,
    failedQuiz: { Count: 20 },
  });
});
