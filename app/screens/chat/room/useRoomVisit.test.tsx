/*
 * Counts how often a mounted room asks the server for its session while scenes, pushes and
 * application states change around it. A real store and navigator carry the steps, and only the
 * server's answers and the AppState events are replaced. Each test calls start once and then hands
 * its steps to entriesAfter, which runs them in order and returns the number of new requests. The
 * room stays open between these calls, so each expectation builds on the state that the one before
 * has left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Freeze } from 'react-freeze';
import { Provider } from 'react-redux';
import { navigationRef, openScene, popScene, SCENE, type SceneRoute } from '../../../navigations/navigation';
import { otherWindows } from '../../../platform/otherWindows';
import { api } from '../../../services/api';
import { failedChanges } from '../../../services/api/losses';
import { patientChatActions as care } from '../../../state/patientMessages/actions';
import { settle, signedInStore } from '../../../state/testStore';
import { useRoomVisit } from './useRoomVisit';

jest.mock('../../../services/api');

const server = jest.mocked(api);
const Stack = createNativeStackNavigator<{ [SCENE]: SceneRoute }>();

/**
 * Does nothing until a room's screen mounts and puts its own setter here. With two rooms open, the
 * one mounted last is reached.
 */
let freeze = (_isFrozen: boolean) => {};
function Room() {
  useRoomVisit({
    ids: ['emma'],
    readChat: ({ patientMessages }) => patientMessages,
    isHeld: ({ patientMessages }) => patientMessages.currentSessionId === 'emma',
    actions: care,
    enter: () => care.enterSession(['emma']),
  });
  return null;
}
/**
 * Other scenes, such as the home screen and the one that covers a room, render nothing, so that
 * requests can only come from a room.
 */
function Screen({ route }: { route: { params: SceneRoute } }) {
  const [isFrozen, setFrozen] = useState(false);
  useEffect(() => {
    if (route.params.scene === 'patientChatRoom') freeze = setFrozen;
  }, [route]);
  if (route.params.scene !== 'patientChatRoom') return null;
  return (
    <Freeze freeze={isFrozen}>
      <Room />
    </Freeze>
  );
}

/** The application with the home screen open, and how often a room asks for its session in some steps. */
function start() {
  const changes = new Set<() => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    // Each registration gets a wrapper of its own, so that remove takes away just that one, even
    // if the same listener was added twice.
    const change = () => listener(AppState.currentState);
    changes.add(change);
    return { remove: () => changes.delete(change) } as never;
  });
  const turn = (currentState: string) => {
    // The state has to change before the listeners run, because the room reads
    // AppState.currentState and not the value passed to it.
    Object.assign(AppState, { currentState });
    changes.forEach((change) => change());
  };
  // The store is declared further down, but exists by the time a test calls this.
  const push = () => store.dispatch(care.receivePatientMessgae({ SessionId: 'emma', SessionType: 'FollowUp' }));
  // Answers each entry for which no one-time answer is queued, as the retry test does with its
  // failures.
  server.enterCareChatSessionById.mockResolvedValue({ SessionId: 'emma' });

  const store = signedInStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCENE} component={Screen as never} initialParams={{ scene: 'message' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const entriesAfter = async (...steps: (() => unknown)[]) => {
    // The mock keeps adding up its calls, so only the difference belongs to these steps.
    const before = server.enterCareChatSessionById.mock.calls.length;
    for (const step of steps) {
      await act(async () => void (await step()));
      // Lets requests and effects finish before the next step. Otherwise a push could arrive
      // before the scene ahead of it has covered the room.
      await act(settle);
    }
    return server.enterCareChatSessionById.mock.calls.length - before;
  };
  return { push, turn, entriesAfter };
}
const open = () => openScene('patientChatRoom', { data: 'emma' });
const cover = () => openScene('agreement');

test('a room asks for its session only while it is in sight, and then for what has come meanwhile', async () => {
  const { push, turn, entriesAfter } = start();
  expect(await entriesAfter(open)).toBe(1);
  expect(await entriesAfter(push)).toBe(1);
  expect(await entriesAfter(cover, popScene)).toBe(0);
  // Two pushes reach a room that is both covered and frozen. They cause one entry, not two, once
  // it is back in sight.
  expect(await entriesAfter(cover, () => freeze(true), push, push)).toBe(0);
  expect(await entriesAfter(popScene, () => freeze(false))).toBe(1);
  // Only 'background' puts a room out of sight, so an inactive application still enters.
  expect(await entriesAfter(() => turn('inactive'), push)).toBe(1);
  expect(await entriesAfter(() => turn('background'), push)).toBe(0);
  // Going to the background marks the room as outdated, so it would enter here even without the
  // push.
  expect(await entriesAfter(() => turn('active'))).toBe(1);
  // A phone that slept may have heard of nothing.
  expect(
    await entriesAfter(
      cover,
      () => turn('background'),
      () => turn('active'),
    ),
  ).toBe(0);
  // No push came this time. The room enters because it was in the background while covered, and it
  // remembers that until it is seen again.
  expect(await entriesAfter(popScene)).toBe(1);
  // The room itself is closed now, so nobody is left to ask.
  expect(await entriesAfter(popScene, push)).toBe(0);
});

test('a room tries again until it has its session, but never while it is out of sight', async () => {
  const { push, entriesAfter } = start();
  // The extra 100 milliseconds let a timer of the same length fire first. The four waits add up to
  // 6.4 seconds, more than Jest's default limit of 5, hence the longer limit below.
  const wait = (seconds: number) => () => new Promise((resolve) => setTimeout(resolve, seconds * 1000 + 100));
  expect(await entriesAfter(open)).toBe(1);
  // The three failures go to the push, to the retry one second later and to the entry on coming
  // back into sight.
  for (let failures = 3; failures; failures--)
    server.enterCareChatSessionById.mockRejectedValueOnce(new Error('offline'));
  expect(await entriesAfter(push)).toBe(1);
  expect(await entriesAfter(wait(1))).toBe(1);
  // The second pause is 2 seconds. Its timer fires while the room is covered, which only marks the
  // room as outdated.
  expect(await entriesAfter(cover, wait(2))).toBe(0);
  // One entry comes at once and fails, the other follows within 1.1 seconds and succeeds. So the
  // pauses have started over: after a third failure in a row the room would wait 4 seconds.
  expect(await entriesAfter(popScene, wait(1))).toBe(2);
  expect(await entriesAfter(wait(2))).toBe(0);
  await entriesAfter(popScene);
}, 15_000);

/**
 * Plays the other window by calling the handler that was registered last. It looks the handler up
 * only when the step runs, after the room has registered its own.
 */
const sendElsewhere = () => jest.mocked(otherWindows.onGone).mock.lastCall![0]('message');
test.each([
  ['after a change that failed, since the server may have made it', failedChanges.tell],
  ['for what another window has sent', sendElsewhere],
])('a room asks again %s', async (_occasion, happen) => {
  // The spy still calls the real onGone. It has to be in place before the room mounts, or the
  // handler would not be recorded.
  jest.spyOn(otherWindows, 'onGone');
  const { entriesAfter } = start();
  expect(await entriesAfter(open)).toBe(1);
  expect(await entriesAfter(happen)).toBe(1);
  expect(await entriesAfter(cover, happen)).toBe(0);
  // What happened under cover was not dropped: the room makes up for it with one entry.
  expect(await entriesAfter(popScene)).toBe(1);
  await entriesAfter(popScene);
});

test('a room that a link has opened above one with the same chat hears of what comes', async () => {
  const { push, entriesAfter } = start();
  await entriesAfter(open, open);
  // Both rooms show the same session, but only the upper one is in sight, so there is one entry
  // and not two.
  expect(await entriesAfter(push)).toBe(1);
  await entriesAfter(popScene);
  // Both rooms report the same ids to the store, and only the id from useId tells them apart. The
  // upper one must not sign off the lower one as it leaves.
  expect(await entriesAfter(push)).toBe(1);
});
