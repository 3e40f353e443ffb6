import { act, fireEvent, screen } from '@testing-library/react-native';
import * as navigation from '../../../navigations/navigation';
import { translationsReady } from '../../../services/translations';
import { SAVE_USER_ANSWER } from '../../../state/medicalEnglish/actions';
import { renderScreen } from '../../../state/renderScreen';
import MedWordExam from './MedWordExam';

jest.mock('../../../services/api');
jest.mock('../../../navigations/navigation');

const question = (MedWordId: string, Translation: string, FalseAnswers: string[]) => ({
  MedWordId,
  Word: MedWordId,
  Translation,
  StandardAnswer: Translation,
  FalseAnswers,
});

test('an answer counts for the word it was given to, and the first one counts', async () => {
  await translationsReady;
  const store = renderScreen(<MedWordExam />, {
    medicalEnglish: {
      examActivity: { QuizId: 'quiz' },
      examMedWords: [
        question('dose', '剂量', ['恶心']),
        question('taper', '逐渐减量', ['过敏']),
        question('chart', '病历', ['分诊']),
      ],
    },
  });
  const tap = (text: string) => act(async () => fireEvent.press(screen.getAllByText(text)[0]));
  await tap('恶心');
  await tap('剂量');
  expect(screen.getByTestId('quiz_page')).toHaveTextContent('2/3');
  // The page of the first word is still sliding away.
  await tap('恶心');
  await tap('逐渐减量');
  await tap('病历');
  await tap('分诊');

  expect(store.given.filter(({ type }) => type === SAVE_USER_ANSWER.REQUEST)).toMatchObject([
    {
      payload: {
        QuizId: 'quiz',
        AnswerArray: [
          { MedWordId: 'dose', Answer: '恶心' },
          { MedWordId: 'taper', Answer: '逐渐减量' },
          { MedWordId: 'chart', Answer: '病历' },
        ],
      },
    },
  ]);
  expect(navigation.replaceScene).toHaveBeenCalledTimes(1);
});
