import { render, screen, waitFor } from '@testing-library/react-native';
import { hideAsync } from 'expo-splash-screen';
import { App } from './App';

jest.mock('./platform/appBadge', () => ({}));
jest.mock('./Main', () => ({ Main: () => 'scenes' }));
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: async () => true, hideAsync: jest.fn() }));
jest.mock('@react-native-async-storage/async-storage', () => ({
  ...jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
  getItem: () => new Promise((resolve) => setTimeout(resolve, 100, null)),
}));

test('the splash screen stays until the scenes are there, however long the saved state takes', async () => {
  const seen: string[] = [];
  jest.mocked(hideAsync).mockImplementation(async () => void seen.push(JSON.stringify(screen.toJSON())));
  render(<App />);
  await waitFor(() => expect(hideAsync).toHaveBeenCalled());
  expect(seen).toEqual([expect.stringContaining('scenes')]);
});
