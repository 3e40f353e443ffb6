import { BackHandler } from 'react-native';
import * as navigation from '../../navigations/navigation';
import { showRootToast } from '../../utils/rootToast';
import { handleBackPress } from './backPress';

jest.mock('../../navigations/navigation', () => ({
  currentScene: jest.fn(),
  navigationRef: { isReady: () => true, canGoBack: () => true, goBack: jest.fn() },
}));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn() }));

test('only a second press within two seconds leaves the application', () => {
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  const now = jest.spyOn(performance, 'now');
  const pressAt = (time: number) => {
    now.mockReturnValue(time);
    expect(handleBackPress()).toBe(true);
  };
  jest.mocked(navigation.currentScene).mockReturnValue('feeds');
  pressAt(0);
  pressAt(2001);
  expect(showRootToast).toHaveBeenCalledTimes(2);
  expect(exit).not.toHaveBeenCalled();
  pressAt(4001);
  expect(exit).toHaveBeenCalledTimes(1);

  jest.mocked(navigation.currentScene).mockReturnValue('feedItemDetail');
  pressAt(4002);
  expect(navigation.navigationRef.goBack).toHaveBeenCalledTimes(1);
  expect(exit).toHaveBeenCalledTimes(1);
});
