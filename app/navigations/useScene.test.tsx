import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import {
  closeScenes,
  currentParams,
  navigationRef,
  openScene,
  openScenes,
  refreshScene,
  SCENE,
  type SceneRoute,
} from './navigation';
import { useScene } from './useScene';

const Stack = createNativeStackNavigator<{ [SCENE]: SceneRoute }>();

type Scene = ReturnType<typeof useScene>;
const drawn = jest.fn<void, [Scene]>();
function Screen() {
  drawn(useScene());
  return null;
}
const Opened = ({ route }: { route: { params: SceneRoute } }) => <Screen key={String(route.params.given?.key)} />;
const newestScene = () => drawn.mock.lastCall![0];

const CHAT = 'patientChatRoom';
const PLANS = [CHAT, 'followUpPlan', 'followUpPlanDetail'];
const open = (scene: string) => act(() => openScene(scene as 'message'));

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={SCENE} component={Opened as never} initialParams={{ scene: 'message' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  PLANS.forEach(open);
});

test('closing all scenes of some kinds leaves the others as they are', () => {
  const [, chat] = navigationRef.getRootState()?.routes ?? [];
  act(() => closeScenes(new Set(['message', 'followUpPlanDetail', 'followUpPlan'])));
  expect(navigationRef.getRootState()?.routes).toEqual([chat]);
  act(() => closeScenes(new Set([CHAT])));
  expect(openScenes()).toEqual([CHAT]);
});

const moves: [string, (scene: Scene) => void, string[]][] = [
  ['closes', (scene) => scene.close(), [CHAT, 'followUpPlan']],
  ['returns', (scene) => scene.returnTo(CHAT), [CHAT]],
  ['returns to the nearer of two', (scene) => scene.returnTo('groupDetail', CHAT), [CHAT]],
  ['returns to what is not there', (scene) => scene.returnTo('groupDetail'), [CHAT, 'followUpPlan']],
  ['gives way', (scene) => scene.replace('agreement'), [CHAT, 'followUpPlan', 'agreement']],
  ['opens another', (scene) => scene.open('agreement'), PLANS],
];

test.each(moves)('a scene that %s leaves the chat alone that a notification has opened above', (_, move, left) => {
  const scene = newestScene();
  open(CHAT);
  expect(scene.isShown()).toBe(false);
  act(() => move(scene));
  expect(openScenes()).toEqual(['message', ...left, CHAT]);
});

test.each(moves)('a scene that %s does so no more once it has been built anew for another record', (_, move) => {
  const former = newestScene();
  act(() => refreshScene({ key: 'anew' }));
  expect([former.isShown(), newestScene().isShown()]).toEqual([false, true]);
  act(() => move(former));
  expect(openScenes()).toEqual(['message', ...PLANS]);
  act(() => newestScene().close());
  expect(openScenes()).toEqual(['message', CHAT, 'followUpPlan']);
});

test('a scene that is shown anew for another record has nothing left of the former one', () => {
  act(() => openScene('patientChatRoom', { consultationId: 'former', title: 'Former' }));
  act(() => refreshScene({ data: 'next', key: 'anew' }));
  expect(currentParams()).toEqual({ data: 'next', key: 'anew' });
});
