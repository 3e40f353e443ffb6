import { RootToast } from '../components/Toast/RootToast';
import { whenFetched } from './whenFetched';

test('a tap whose code comes late is forgotten, and the member told', async () => {
  jest.useFakeTimers();
  const told = jest.spyOn(RootToast, 'show').mockImplementation(jest.fn());
  const open = jest.fn();
  await whenFetched(Promise.resolve('code'), open);
  jest.runAllTimers();
  expect(open).toHaveBeenCalledWith('code');
  expect(told).not.toHaveBeenCalled();

  let arrive = (_code: string) => {};
  const tap = whenFetched(new Promise<string>((resolve) => (arrive = resolve)), open);
  jest.runAllTimers();
  arrive('late');
  await tap;
  expect(open).toHaveBeenCalledTimes(1);
  expect(told).toHaveBeenCalledTimes(1);
});
