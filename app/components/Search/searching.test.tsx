import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { SearchList } from './SearchList';
import { SearchSelect } from './SearchSelect';

jest.mock('../../services/api', () => {
  const request = () => jest.fn();
  return { api: { getSessions: request(), getModeratorCandidates: request(), getMyConsultations: request() } };
});
jest.mock('../../utils/rootToast', () => ({ showError: jest.fn() }));
jest.mock('../../navigations/navigation', () => ({ popScene: jest.fn() }));

type Row = { kqvId: string };
const rowsOf = (name: string, count: number): Row[] =>
  Array.from({ length: count }, (_, at) => ({ kqvId: `${name}${at}` }));

/** A server operation whose answers come when the test says so. */
function operation(entry: unknown = jest.fn()) {
  const request = entry as jest.Mock;
  const answers: ((reply: unknown) => void)[] = [];
  request
    .mockReset()
    .mockImplementation(
      () =>
        new Promise((resolve, reject) =>
          answers.push((reply) => (reply instanceof Error ? reject(reply) : resolve(reply))),
        ),
    );
  return { request, answer: (index: number, reply: unknown) => act(async () => answers[index](reply)) };
}
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const field = () => screen.getByPlaceholderText('Search');
const shownRows = () => screen.queryAllByTestId('row').map(({ props }) => props.children);
const reachEnd = () => fireEvent(screen.getAllByTestId('row')[0], 'endReached');
const NO_RESULT = 'No results found';

beforeAll(() => translationsReady);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a submitted text is searched for once, and its pages hold no rows of another text', async () => {
  const { request } = operation();
  const list = (startsEmpty: boolean) => (
    <SearchList<Row>
      startsEmpty={startsEmpty}
      requestApi={request}
      resultKey="Drugs"
      params={{ type: 'Icd' }}
      renderItem={({ item }) => <Text testID="row">{item.kqvId}</Text>}
    />
  );
  // The list itself asks for nothing while it has no rows.
  render(list(false)).unmount();
  expect(request.mock.calls).toEqual([[{ skip: 0, take: 20, st: '', type: 'Icd' }]]);
  const { answer } = operation(request);
  render(list(true));
  const submit = (text: string) => fireEvent(field(), 'submitEditing', { nativeEvent: { text } });

  fireEvent.changeText(field(), 'asp');
  await wait(1000);
  submit('asp');
  fireEvent.changeText(field(), '');
  await wait(1000);
  expect(request).not.toHaveBeenCalled();
  submit('asp');
  submit('aspirin');
  await wait(400);
  expect(request.mock.calls).toEqual([[{ skip: 0, take: 20, st: 'aspirin', type: 'Icd' }]]);
  await answer(0, { Drugs: rowsOf('a', 20) });

  fireEvent.changeText(field(), 'ibuprofen');
  await wait(250);
  reachEnd();
  reachEnd();
  expect(request.mock.calls.slice(1)).toEqual([[{ skip: 20, take: 20, st: 'aspirin', type: 'Icd' }]]);
  submit('ibuprofen');
  await wait(400);
  await answer(2, { Drugs: rowsOf('i', 2) });
  await answer(1, { Drugs: rowsOf('late', 20) });
  expect(shownRows()).toEqual(['i0', 'i1']);
  screen.getByText('Loading Complete');

  submit('nonsense');
  await wait(400);
  await answer(3, { Drugs: [] });
  screen.getByText(NO_RESULT);

  submit('ibuprofen');
  await wait(400);
  await answer(4, { Drugs: rowsOf('i', 2) });
  submit('warfarin');
  expect(shownRows()).toEqual([]);
  await wait(400);
  await answer(5, new Error('No luck'));
  expect([shownRows(), screen.queryByText(NO_RESULT)]).toEqual([[], null]);
  screen.getByText('Loading failed');
});

const Search = SearchSelect((row: Row, { onClick }: { onClick?: (row: Row) => void }) => (
  <Text testID="row" onPress={() => onClick?.(row)}>
    {row.kqvId}
  </Text>
));

test('typing searches as soon as the text says something, and pages go on from the rows shown', async () => {
  const { request, answer } = operation(api.getSessions);
  const onClick = jest.fn();
  render(<Search searchType="ChatSession" onClick={onClick} />);
  const type = async (text: string) => {
    fireEvent.changeText(field(), text);
    await wait(400);
  };

  await type('l');
  expect(request).not.toHaveBeenCalled();
  await type('林');
  fireEvent.changeText(field(), 'li');
  await type('lin');
  expect(request.mock.calls).toEqual([[{ st: '林', skip: 0, take: 10 }], [{ st: 'lin', skip: 0, take: 10 }]]);
  await answer(1, { Sessions: rowsOf('lin', 10) });
  await answer(0, { Sessions: rowsOf('late', 10) });
  fireEvent.press(screen.getByText('lin3'));
  expect(onClick).toHaveBeenCalledWith({ kqvId: 'lin3' });

  await type('x');
  reachEnd();
  await answer(2, new Error('No luck'));
  await wait(400);
  fireEvent.press(screen.getByText('Loading failed'));
  const nextPage = [{ st: 'lin', skip: 10, take: 10 }];
  expect(request.mock.calls.slice(2)).toEqual([nextPage, nextPage]);
  await answer(3, { Sessions: rowsOf('more', 1) });

  await type('lina');
  fireEvent.changeText(field(), 'linas');
  await type('');
  await answer(4, { Sessions: rowsOf('late', 3) });
  expect(request).toHaveBeenCalledTimes(5);
  // A single letter is not searched for.
  await type('x');
  expect([shownRows(), screen.queryByText(NO_RESULT)]).toEqual([[], null]);
});

test('each kind of search adds its own fields, and may search before anything is typed', async () => {
  const moderators = operation(api.getModeratorCandidates);
  const { unmount } = render(<Search searchType="ModeratorCandidates" defaultFetch rgId="g1" />);
  await wait(400);
  expect(moderators.request).toHaveBeenCalledWith({ st: '', skip: 0, take: 10, rgId: 'g1' });
  await moderators.answer(0, rowsOf('m', 2));
  expect(shownRows()).toEqual(['m0', 'm1']);
  unmount();

  const consultations = operation(api.getMyConsultations);
  render(<Search searchType="MyConsultationSearch" consultationType="Phone" />);
  fireEvent.changeText(field(), 'ab');
  await wait(400);
  expect(consultations.request).toHaveBeenCalledWith({
    st: 'ab',
    skip: 0,
    take: 10,
    status: '',
    lm: true,
    type: 'Phone',
  });
});
