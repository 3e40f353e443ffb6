import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { SHARE_TYPE } from '../../services/constants/share';
import { translationsReady } from '../../services/translations';
import { getSessions } from '../../state/messages/actions';
import { renderScreen } from '../../state/renderScreen';
import SelectChat from './SelectChat';

jest.mock('../../services/api');

const chatWith = (name: string) => ({ SessionId: name, users: [{ uid: name, displayName: { en: name } }] });

test('a chat to share with is found however far down it stands, and what arrives meanwhile changes no row', async () => {
  await translationsReady;
  jest.useFakeTimers();
  jest
    .mocked(api.getSessions)
    .mockImplementation(async ({ st } = {}) => ({ Sessions: [st ? 'Bai Lu' : 'Chen Wei', 'Bai Ya'].map(chatWith) }));
  const { dispatch } = renderScreen(
    <SelectChat data={{}} shareKey="FeedItemId" fn="shareToChatSession" shareType={SHARE_TYPE.Activity} />,
  );
  const shown = () => screen.queryAllByRole('checkbox').map(({ props }) => props.accessibilityLabel);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual(['Chen Wei', 'Bai Ya']);

  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'bai');
  expect(shown()).toEqual(['Bai Ya']);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(shown()).toEqual(['Bai Ya', 'Bai Lu']);
  await act(async () => void dispatch(getSessions({ skip: 0 })));
  expect(shown()).toEqual(['Bai Ya', 'Bai Lu']);
  jest.useRealTimers();
});
