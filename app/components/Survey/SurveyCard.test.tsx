/*
 * Renders survey cards and results from small records and counts the texts on screen. Counting,
 * not just finding, also catches an answer that is drawn twice.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import type { SurveyQuestion } from '../../state/chronicPain/surveyRecords';
import { renderScreen } from '../../state/renderScreen';
import { SurveyCard } from './SurveyCard';
import { CardsContext } from './OptionSubQuestions';
import { SurveyResultCard } from './SurveyResultCard';
import { readCards } from './surveyRules';

/**
 * Only the sub-option A2 is chosen, not its parent A, so its text depends on what a folded parent
 * shows.
 */
const sites: SurveyQuestion = {
  Code: 'sites',
  QuestionType: 'MultipleSubChoice',
  Choices: [{ Label: 'A', Text: { en: 'Legs' }, SubChoices: [{ Label: 'A1' }, { Label: 'A2' }] }],
  AnswerChoices: ['A2'],
  AnswerFills: { A2: 'behind the left knee' },
};
/**
 * Ties a question to A2 of 'sites', so that it is drawn below that option.
 */
const below = { QuestionPosition: 'option', RefQuestionCode: 'sites', RefOptionLabel: 'A2' };

test('a result that has no score yet is no 0', () => {
  const Dimensions = [{ Name: { en: 'Pain' } }, { Name: { en: 'Sleep' }, Score: 0 }];
  renderScreen(<SurveyResultCard survey={{ kqvId: 's', Template: { kqvId: 't', Dimensions } }} />);
  // One dimension lacks a score and the other has a real 0, so each text must appear exactly once.
  expect([screen.getAllByText('--'), screen.getAllByText('0.00')].map(({ length }) => length)).toEqual([1, 1]);
});

test('what a patient has written to an option below another one is read without unfolding it', async () => {
  await translationsReady;
  // The three questions cover the sources of text below an option: a fill-in, a text answer and a
  // number.
  const cards = readCards({
    kqvId: 'pain',
    Cards: [
      {
        Questions: [
          sites,
          { ...below, Code: 'since', QuestionType: 'Text', AnswerText: 'since the fall' },
          { ...below, Code: 'falls', AnswerType: 'Number', AnswerNum: 3 },
        ],
      },
    ],
  });
  renderScreen(
    <CardsContext value={cards}>
      <SurveyCard index={0} card={cards[0]} submitted disabled isNormal={false} onAnswer={() => undefined} />
    </CardsContext>,
  );
  const answers = ['behind the left knee', 'since the fall', '3'];
  // The query gives an empty list for a missing answer, so a failure shows which count is 0.
  const seen = () => answers.map((answer) => screen.queryAllByDisplayValue(answer).length);
  expect(seen()).toEqual([1, 1, 1]);
  fireEvent.press(screen.getByTestId('survey_option_sites_A'));
  // Throws unless the press has unfolded A, without which the last check would prove nothing.
  screen.getByTestId('survey_option_sites_A2');
  expect(seen()).toEqual([1, 1, 1]);
});
