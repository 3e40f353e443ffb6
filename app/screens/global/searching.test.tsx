import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import type { GlobalSearchQuery, GlobalSearchReply } from '../../state/search/searchReply';
import { signedInStore } from '../../state/testStore';
import GlobalSearch from '../feeds/GlobalSearch';
import SearchResults from './SearchResults';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation', () => ({
  ...jest.requireActual('../../navigations/navigation'),
  popScene: jest.fn(),
  openScene: jest.fn(),
  openScenes: () => ['tabbar', 'globalSearch', 'globalSearchResut'],
}));

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const institutions = (name: string, count: number, ...Highlight: string[]): GlobalSearchReply => ({
  Organization: {
    Highlight,
    Organizations: Array.from({ length: count }, (_, at) => ({ Id: `${name}${at}`, Name: { en: `${name} ${at}` } })),
  },
});

/** The server's answers to one operation, each given when the test says so. */
function answersOf<Query, Reply>(operation: (query: Query) => Promise<Reply>) {
  const asked: { query: Query; answer: (reply: Reply) => Promise<void> }[] = [];
  jest
    .mocked(operation as jest.Mock)
    .mockImplementation(
      (query: Query) =>
        new Promise<Reply>((resolve) => asked.push({ query, answer: (reply) => act(async () => resolve(reply)) })),
    );
  return asked;
}

function open(screenShown: React.ReactElement) {
  const store = signedInStore();
  render(<Provider store={store}>{screenShown}</Provider>);
  return store;
}
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const input = (value: string) => screen.getByDisplayValue(value);

beforeAll(() => translationsReady);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the newest text counts, whichever answer comes last', async () => {
  const asked = answersOf<GlobalSearchQuery, GlobalSearchReply>(api.globalSearch);
  const store = open(<SearchResults st="pain" />);
  fireEvent.changeText(input('pain'), 'sleep ');
  await act(async () => void fireEvent(input('sleep '), 'submitEditing'));
  expect(asked.map(({ query }) => query.st)).toEqual(['pain', 'sleep']);
  await asked[1].answer(institutions('Sleep', 4));
  await asked[0].answer(institutions('Pain', 4));
  expect(screen.queryByText(/Pain/)).toBeNull();
  expect(screen.getAllByText(/^Sleep \d/)).toHaveLength(3);
  expect(store.getState().users.localSearchList).toEqual(['sleep ']);

  // The fourth leads to the whole list, which asks for pages of its own.
  await press('More');
  expect(asked[2].query).toEqual({ st: 'sleep', skip: 0, take: 10, type: 'Organization' });
  await asked[2].answer(institutions('Sleep', 10));
  expect(screen.getByText('Sleep 9')).toBeTruthy();
});

test('each page adds the words that are marked', async () => {
  const asked = answersOf<GlobalSearchQuery, GlobalSearchReply>(api.globalSearch);
  open(<SearchResults st="heart" />);
  await press('Organization');
  await asked[1].answer(institutions('Coronary Heart Centre', 10, 'Heart'));
  await wait(300);
  await act(async () => void fireEvent(screen.getByText(/Centre 9/), 'endReached'));
  await asked[2].answer(institutions('Clinic', 1, 'Coronary'));
  for (const word of ['Heart', 'Coronary']) expect(screen.getAllByText(word)).toHaveLength(10);
});

test.each(['All', 'Organization'])('a search that failed says so under "%s", and can be tried again', async (tab) => {
  const asked = answersOf<GlobalSearchQuery, GlobalSearchReply | null>(api.globalSearch);
  open(<SearchResults st="warfarin" />);
  if (tab !== 'All') await press(tab);
  await asked.at(-1)!.answer(null);
  expect(screen.queryByText('No results found')).toBeNull();
  await press('Loading failed');
  await asked.at(-1)!.answer(institutions('Clinic', 1));
  expect(screen.getByText('Clinic 0')).toBeTruthy();
});

test('a letter too few searches nothing, and "Cancel" leaves the search altogether', async () => {
  const asked = answersOf(api.globalSearch);
  open(<SearchResults st="pain" />);
  for (const text of ['p', '', 'pain ']) {
    fireEvent.changeText(screen.getByLabelText(/Search for/), text);
    await act(async () => void fireEvent(screen.getByLabelText(/Search for/), 'submitEditing'));
  }
  expect(asked).toHaveLength(1);
  await press('Cancel');
  expect(popScene).toHaveBeenLastCalledWith(2);
});

test('predictions belong to the newest text, and stay while a single letter is left of it', async () => {
  const asked = answersOf(api.getSearchPredictions);
  open(<GlobalSearch />);
  const type = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText(/Search for/), text);
    await wait(300);
  };
  await type('pa');
  await type('sl');
  expect(asked.map(({ query }) => query.st)).toEqual(['pa', 'sl']);
  await asked[1].answer({ Predictions: [{ Text: 'Sleep' }, 'Slow breathing'] });
  await asked[0].answer({ Predictions: [{ Text: 'Pain' }] });
  expect(screen.queryByText(/Pain/)).toBeNull();

  await type('s');
  expect(asked).toHaveLength(2);
  expect(screen.getByTestId('prediction_1')).toBeTruthy();
  await type('');
  expect(screen.queryByTestId('prediction_1')).toBeNull();
});
