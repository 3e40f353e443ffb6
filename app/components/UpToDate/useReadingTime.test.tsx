import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { navigationRef, openScene, popScene, SCENE, type SceneRoute } from '../../navigations/navigation';
import { api } from '../../services/api';
import { settle, signedInStore } from '../../state/testStore';
import { useReadingTime } from './useReadingTime';

jest.mock('../../services/api');

const Stack = createNativeStackNavigator<{ [SCENE]: SceneRoute }>();

function Search() {
  const start = useReadingTime();
  useEffect(start, []);
  return null;
}
const Screen = ({ route }: { route: { params: SceneRoute } }) => route.params.scene === 'updSearch' && <Search />;

test('what is read in the reference counts, and nothing that lies above it', async () => {
  const told: string[] = [];
  jest.mocked(api.checkIn).mockImplementation(async () => void told.push('in'));
  jest.mocked(api.checkOut).mockImplementation(async () => void told.push('out'));
  const step = async (move: () => void) => {
    await act(async () => {
      move();
      await settle();
    });
    return told.splice(0);
  };
  render(
    <Provider store={signedInStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCENE} component={Screen} initialParams={{ scene: 'home' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(await step(() => openScene('updSearch'))).toEqual(['in']);
  expect(await step(() => openScene('updDetail', { url: 'headache' }))).toEqual([]);
  expect(await step(() => openScene('patientChatRoom', { data: 'emma' }))).toEqual(['out']);
  expect(await step(() => popScene())).toEqual(['in']);
  expect(await step(() => popScene())).toEqual([]);
  expect(await step(() => popScene())).toEqual(['out']);
});
