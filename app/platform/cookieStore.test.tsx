import CookieManager from '@preeternal/react-native-cookie-manager';
import { act, render } from '@testing-library/react-native';
import { leaveOverlays, OverlayHost } from '../components/Overlay/overlay';
import { config } from '../services/config';
import { cookieStore } from './cookieStore';

test('with the cookies goes what our web pages have stored, although the screens go at the same time', async () => {
  jest.useFakeTimers();
  CookieManager.clearAllStores = jest.fn(async () => true);
  const { UNSAFE_queryAllByType: all } = render(<OverlayHost>{null}</OverlayHost>);
  await act(async () => void (await cookieStore.clear()));
  act(leaveOverlays);

  const pages = all('WebView' as never);
  expect(pages.map(({ props }) => props.source.baseUrl)).toEqual([new URL(config.patientRegistration).origin]);
  expect(CookieManager.clearAllStores).toHaveBeenCalled();
  act(() => void jest.runAllTimers());
  expect(all('WebView' as never)).toHaveLength(0);
});
