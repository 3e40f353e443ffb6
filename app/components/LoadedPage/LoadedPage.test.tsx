import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { loadAgain } from '../../services/api/losses';
import { translationsReady } from '../../services/translations';
import { getFeeds, getFollowFeedList } from '../../state/feeds/actions';
import { getOpportunityTypes, getSpecialty } from '../../state/lookups/actions';
import { renderScreen } from '../../state/renderScreen';
import type { Action } from '../../state/requests';
import { settle, type StartingState } from '../../state/testStore';
import { showError } from '../../utils/rootToast';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { LoadedPage } from './LoadedPage';
import { useApiRequest } from './useApiRequest';
import { useStoreRequests } from './useStoreRequest';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

type Answer = { reply: (name: string) => Promise<void>; refuse: () => Promise<void> };
const asked: Record<string, Answer> = {};
const readPatient = (id: string) =>
  new Promise<string>((resolve, reject) => {
    asked[id] = {
      reply: (name) => act(async () => resolve(name)),
      refuse: () => act(async () => reject(new Error('refused'))),
    };
  });

function Patient({ id }: { id: string }) {
  const request = useApiRequest(() => readPatient(id), id);
  return <LoadedPage title="Patient" request={request} renderPage={(name) => <Text>{name}</Text>} />;
}

test('a page shows what belongs to its key only, and offers a failed request again', async () => {
  await translationsReady;
  renderScreen(<Patient id="li" />);
  screen.rerender(<Patient id="wang" />);
  await asked.li.reply('Li Na');
  expect(screen.queryByText('Li Na')).toBeNull();

  await asked.wang.refuse();
  fireEvent.press(screen.getByText('Loading failed'));
  await asked.wang.reply('Wang Fang');
  screen.getByText('Wang Fang');

  screen.rerender(<Patient id="li" />);
  expect(screen.queryByText('Wang Fang')).toBeNull();
});

test('what failed is asked for again when there is a connection, and nothing else is, nor is anybody told twice', async () => {
  jest.mocked(showError).mockClear();
  renderScreen(<Patient id="zhao" />);
  for (let gap = 0; gap < 2; gap++) {
    await asked.zhao.refuse();
    act(loadAgain);
  }
  expect(showError).toHaveBeenCalledTimes(1);
  await asked.zhao.reply('Zhao Min');
  screen.getByText('Zhao Min');

  const { zhao } = asked;
  act(loadAgain);
  expect(asked.zhao).toBe(zhao);
});

/** Shows a page in a scene that can be left. */
function renderScene(Page: () => null, state?: StartingState) {
  const listeners: [event: string, listener: () => void][] = [];
  let isCovered = false;
  const scene = {
    isFocused: () => !isCovered,
    addListener: (...one: (typeof listeners)[number]) => void listeners.push(one),
  };
  const tell = (told: string) => listeners.forEach(([event, listener]) => event === told && listener());
  renderScreen(
    <NavigationContext.Provider value={scene as never}>
      <Page />
    </NavigationContext.Provider>,
    state,
  );
  return (meanwhile?: () => void) =>
    act(() => {
      isCovered = true;
      tell('blur');
      meanwhile?.();
      isCovered = false;
      tell('focus');
    });
}

test('what got lost is asked for again when its page is shown again, and what was refused is not', async () => {
  const read = jest.fn().mockRejectedValueOnce(new Error('lost')).mockRejectedValue(new RequestError('gone', 404));
  const leaveAndReturn = renderScene(() => {
    useApiRequest(read);
    return null;
  });
  for (const times of [1, 2, 2]) {
    await act(settle);
    expect(read).toHaveBeenCalledTimes(times);
    leaveAndReturn(loadAgain);
  }
});

test('a list that somebody may have scrolled down is not begun anew when its page is shown again', async () => {
  const lists = [api.getMainFeed, api.getMyFeed].map((read) => jest.mocked(read).mockRejectedValue(new Error('lost')));
  const leaveAndReturn = renderScene(
    () => {
      const request = useStoreRequests();
      useBeforePaint(() => request(getFeeds({ skip: 0 }), getFollowFeedList({ skip: 0 })));
      return null;
    },
    { feeds: { dataList: [{ FeedItemId: 'post' }] } },
  );
  await act(settle);
  leaveAndReturn();
  await act(settle);
  expect(lists.map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});

test('of what the store holds, too, only what failed is asked for again, and nobody is told twice', async () => {
  const { getOpportunityTypes: types, getSpecialties: specialties } = jest.mocked(api);
  const error = new Error('offline');
  types.mockRejectedValueOnce(error).mockRejectedValueOnce(error).mockResolvedValue([]);
  specialties.mockResolvedValue([]);
  function Home() {
    const request = useStoreRequests();
    useBeforePaint(() => request(getOpportunityTypes(), getSpecialty()));
    return null;
  }
  const { given } = renderScreen(<Home />);
  for (const times of [1, 2, 3, 3]) {
    await act(settle);
    expect([types, specialties].map(({ mock }) => mock.calls.length)).toEqual([times, 1]);
    act(loadAgain);
  }
  const failures = given.filter((one): one is Action<{ isQuiet?: boolean }> => 'error' in one);
  expect(failures.map(({ isQuiet }) => isQuiet)).toEqual([undefined, true]);
});
