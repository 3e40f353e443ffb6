import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { OverlayHost } from '../Overlay/overlay';
import { TextInput } from '../TextInput/TextInput';
import { EditorPage } from './EditorPage';
import { useKeptForm } from './useKeptForm';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose(), goBack: jest.fn() }));

const stored = { Name: 'Haiyun', Url: 'https://haiyun.example.com' as string | undefined };

function Editor({ save }: { save: (values: typeof stored) => Promise<unknown> }) {
  const { values, change, ...kept } = useKeptForm('group.haiyun', stored);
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
  expect([field('name'), field('url')]).toEqual(['Haiyun Hospital', undefined]);
  await press('nav_bar_right_btn');
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  renderScreen(<Editor save={async () => 'done'} />);
  await press('nav_bar_right_btn');
  expect(mockClose).toHaveBeenCalledTimes(1);
  await waitFor(() => expect([field('name'), field('url')]).toEqual(Object.values(stored)));
});

test('a form that is opened while another one is saved keeps what is changed there', async () => {
  let answer = (_outcome: string) => {};
  renderScreen(<Editor save={() => new Promise((resolve) => (answer = resolve))} />);
  type('name', 'First');
  await press('nav_bar_right_btn');
  screen.unmount();
  renderScreen(<Editor save={async () => 'done'} />);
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
  expect(field('name')).toBe('Hai');
});
