import { act, render, renderHook } from '@testing-library/react-native';
import { Text } from 'react-native';
import { translationsReady } from '../../services/translations';
import { leaveQuestions, OverlayHost, showOverlay } from '../Overlay/overlay';
import { useOpening } from './useOpening';

let mockInSight = true;
jest.mock('../../navigations/useIsInSight', () => ({ useIsInSight: () => mockInSight }));

let screen: ReturnType<typeof render>;
const opened: string[] = [];
const answers = new Map<string, () => void>();
const ask = jest.fn(
  (name: string) =>
    new Promise<() => void>((resolve) => answers.set(name, () => resolve(() => void opened.push(name)))),
);
const page = () => renderHook(() => useOpening(ask));

beforeEach(async () => {
  await translationsReady;
  jest.useFakeTimers();
  jest.clearAllMocks();
  opened.length = 0;
  mockInSight = true;
  screen = render(<OverlayHost>{null}</OverlayHost>);
});

/** Presses one after the other, then has all answered in that order. */
async function pressAll(presses: [place: ReturnType<typeof page>, name: string][], meanwhile = () => {}) {
  for (const [{ result }, name] of presses) act(() => void result.current(name));
  act(() => jest.advanceTimersByTime(400));
  screen.getByText('Loading');
  meanwhile();
  await act(async () => answers.forEach((answer) => answer()));
  expect(screen.queryByText('Loading')).toBeNull();
}

test('of several presses the last one opens its page, wherever it was', async () => {
  const [records, colleague] = [page(), page()];
  await pressAll([
    [records, 'X-ray'],
    [records, 'blood count'],
  ]);
  await pressAll([
    [records, 'X-ray'],
    [colleague, 'chat'],
  ]);
  expect(opened).toEqual(['blood count', 'chat']);
});

test('a press that is repeated asks once, and can be made again later', async () => {
  const records = page();
  await pressAll([
    [records, 'X-ray'],
    [records, 'X-ray'],
  ]);
  expect(ask).toHaveBeenCalledTimes(1);
  await pressAll([[records, 'X-ray']]);
  expect(opened).toEqual(['X-ray', 'X-ray']);
});

test('nothing opens for somebody who is asked something or has left the page meanwhile, also if they are back by then', async () => {
  const records = page();
  await pressAll([[records, 'X-ray']], () => act(() => void showOverlay(<Text>Block?</Text>)));
  act(leaveQuestions);
  await pressAll([[records, 'X-ray']], () => {
    for (const isShown of [false, true]) {
      mockInSight = isShown;
      records.rerender({});
    }
  });
  await pressAll([[records, 'X-ray']], records.unmount);
  expect(opened).toEqual([]);
});
