import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { leaveQuestions, OverlayHost } from '../Overlay/overlay';
import { TextInput } from '../TextInput/TextInput';
import { EditorPage } from './EditorPage';
import { useKeptForm } from './useKeptForm';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose(), goBack: jest.fn() }));

let mockInSight = true;
jest.mock('../../navigations/useIsInSight', () => ({ useIsInSight: () => mockInSight }));

const stored = { Name: 'Haiyun', Url: 'https://haiyun.example.com' as string | undefined };

interface Props {
  save?: (values: typeof stored) => Promise<unknown>;
  record?: typeof stored;
  lastTry?: { hasArrived(): Promise<boolean> };
}
function Editor({ save = async () => 'done', record = stored, lastTry }: Props) {
  const { values, change, ...kept } = useKeptForm('group.haiyun', record, { lastTry });
  return (
    <OverlayHost>
      <EditorPage title="Hospital" {...kept} save={() => save(values)}>
        <TextInput accessibilityLabel="name" value={values.Name} onChangeText={(Name) => change({ Name })} />
        <TextInput accessibilityLabel="url" value={values.Url} onChangeText={() => change({ Url: undefined })} />
      </EditorPage>
    </OverlayHost>
  );
}

const field = (name: string) => screen.getByLabelText(name).props.value;
const type = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

/** Answers the question that a form asks when it finds an earlier draft. */
const takeUp = async (answer: 'Go On' | 'Discard') => fireEvent.press(await screen.findByText(answer));

beforeAll(() => translationsReady);
beforeEach(() => mockClose.mockClear());

test('what was written outlives refusals and the page, until it is saved', async () => {
  const save = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce('failed');
  renderScreen(<Editor save={save} />);
  type('name', 'Haiyun Hospital');
  type('url', '');
  await press('nav_bar_right_btn');
  expect(save).toHaveBeenLastCalledWith({ Name: 'Haiyun Hospital', Url: undefined });
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  renderScreen(<Editor save={save} />);
  await takeUp('Go On');
  expect([field('name'), field('url')]).toEqual(['Haiyun Hospital', undefined]);
  await press('nav_bar_right_btn');
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  renderScreen(<Editor />);
  await takeUp('Go On');
  await press('nav_bar_right_btn');
  expect(mockClose).toHaveBeenCalledTimes(1);
  await waitFor(() => expect([field('name'), field('url')]).toEqual(Object.values(stored)));
});

test('a form that finds something from before shows the record, however that has changed, until it is told to go on', async () => {
  const renamed = { ...stored, Name: 'Haiyun Clinic' };
  renderScreen(<Editor />);
  type('url', '');
  screen.unmount();

  const save = jest.fn().mockResolvedValue('done');
  renderScreen(<Editor save={save} record={renamed} />);
  await screen.findByText(/^What you entered here on \w+ \d+, \d+ \d\d:\d\d was not saved/);
  expect([field('name'), field('url')]).toEqual(['Haiyun Clinic', stored.Url]);
  // The question comes back when a notification has taken it away, when the member has left, and when another scene was open.
  act(leaveQuestions);
  await screen.findByText('Go On');
  await press('nav_bar_left_btn');
  screen.unmount();

  renderScreen(<Editor save={save} record={renamed} />);
  for (const [isInSight, questions] of [
    [false, 0],
    [true, 1],
  ] as const) {
    mockInSight = isInSight;
    screen.rerender(<Editor save={save} record={renamed} />);
    await act(settle);
    expect(screen.queryAllByText('Go On')).toHaveLength(questions);
  }
  await takeUp('Discard');
  type('name', 'Haiyun');
  await press('nav_bar_right_btn');
  expect(save).toHaveBeenLastCalledWith({ ...renamed, Name: 'Haiyun' });
  screen.unmount();

  renderScreen(<Editor record={renamed} />);
  await act(settle);
  expect(screen.queryByText('Go On')).toBeNull();
});

test('a form whose last try has arrived after all has nothing to go on with', async () => {
  for (const [hasArrived, question] of [
    [false, 'Go On'],
    [true, undefined],
  ] as const) {
    renderScreen(<Editor />);
    type('name', 'Sent without an answer');
    screen.unmount();
    renderScreen(<Editor lastTry={{ hasArrived: async () => hasArrived }} />);
    await act(settle);
    expect(screen.queryByText('Go On')?.props.children).toBe(question);
    screen.unmount();
  }
});

test('a form that is opened while another one is saved keeps what is changed there', async () => {
  let answer = (_outcome: string) => {};
  renderScreen(<Editor save={() => new Promise((resolve) => (answer = resolve))} />);
  type('name', 'First');
  await press('nav_bar_right_btn');
  screen.unmount();
  renderScreen(<Editor />);
  type('name', 'Second');
  await act(async () => answer('done'));
  expect(field('name')).toBe('Second');
  type('name', stored.Name);
});

test('leaving asks first when something would be lost, and not while it is being saved', async () => {
  renderScreen(<Editor save={() => new Promise(() => undefined)} />);
  type('name', 'Hai');
  await press('nav_bar_left_btn');
  expect(mockClose).not.toHaveBeenCalled();
  await press('dialog_right_btn');
  expect(mockClose).toHaveBeenCalledTimes(1);
  expect(field('name')).toBe('Haiyun');
  screen.unmount();

  renderScreen(<Editor save={() => new Promise(() => undefined)} />);
  type('name', 'Hai');
  await press('nav_bar_right_btn');
  await press('nav_bar_left_btn');
  expect(mockClose).toHaveBeenCalledTimes(2);
  // Nobody can reach the field while it is covered.
  expect(screen.queryByLabelText('name')).toBeNull();
  expect(screen.getByLabelText('name', { includeHiddenElements: true }).props.value).toBe('Hai');
});
