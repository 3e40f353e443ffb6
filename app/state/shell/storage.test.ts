import { logout } from '../accounts/actions';
import { enabledGuide } from '../profile/actions';
import { setLastCloseNotificationTime } from '../settings/actions';
import { signedInStore } from '../testStore';

test('a dismissed guide, and when a reminder was closed, outlive a sign-out', () => {
  const store = signedInStore();
  expect(store.getState().storage.showProfileGuide).toBe(true);
  store.dispatch(enabledGuide());
  store.dispatch(setLastCloseNotificationTime());
  store.dispatch(logout());
  const { showProfileGuide, lastCloseNotificationTime } = store.getState().storage;
  expect(showProfileGuide).toBe(false);
  expect(Math.abs(lastCloseNotificationTime! - Date.now())).toBeLessThan(10_000);
});
