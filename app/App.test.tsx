import { render, screen, waitFor } from '@testing-library/react-native';
import { hideAsync } from 'expo-splash-screen';
import { App } from './App';
import { fetchFirstScene } from './navigations/Router';

jest.mock('./platform/appBadge', () => ({}));
jest.mock('./navigations/Router', () => ({ Router: () => 'scenes', fetchFirstScene: jest.fn() }));
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: async () => true, hideAsync: jest.fn() }));
jest.mock('@react-native-async-storage/async-storage', () => ({
  ...jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
  getItem: () => new Promise((resolve) => setTimeout(resolve, 100, null)),
}));

const fetching = jest.mocked(fetchFirstScene);
const shown = () => JSON.stringify(screen.toJSON());
const seen: string[] = [];
jest.mocked(hideAsync).mockImplementation(async () => void seen.push(shown()));
beforeEach(() => (seen.length = 0));

test('the splash screen stays until the first scene is there, however long the saved state takes', async () => {
  let arrive = () => {};
  fetching.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  render(<App />);
  await waitFor(() => expect(fetching).toHaveBeenCalled());
  expect(shown()).not.toContain('scenes');
  arrive();
  await waitFor(() => expect(seen).toEqual([expect.stringContaining('scenes')]));
});

test.each([
  ['does not come', () => new Promise<void>(() => undefined)],
  ['cannot be had', () => Promise.reject(new Error('lost'))],
])('the frame is shown without its scene when the code of that %s', async (_how, fetch) => {
  fetching.mockImplementation(fetch);
  render(<App />);
  await waitFor(() => expect(seen).toEqual([expect.stringContaining('scenes')]), { timeout: 3000 });
});
