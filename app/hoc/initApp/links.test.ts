import { createElement } from 'react';
import { renderHook } from '@testing-library/react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { showOverlay } from '../../components/Overlay/overlay';
import * as navigation from '../../navigations/navigation';
import { session } from '../../services/session';
import { pathOf } from './links';
import { matchScene, openLink, openLinkScene } from './linkScenes';

jest.mock('../../navigations/navigation');
const { jumpToScene, openScene } = jest.mocked(navigation);

beforeEach(() => {
  jest.clearAllMocks();
  session.auth = { ...session.auth, token: 'token', isVisitor: false };
  session.lastShareTime = 0;
});

test.each([
  ['halvora://open/activity/42', 'open/activity/42'],
  ['Halvora://open/activity/42', 'open/activity/42'],
  ['http://localhost:8080/activity/42?s=w', '/activity/42?s=w'],
  ['https://elsewhere.example/localhost:8080/activity/42', undefined],
  ['', undefined],
  [null, undefined],
])('%s names %s', (url, path) => expect(pathOf(url)).toBe(path));

test.each([
  ['/activity/42?s=w', undefined, ['feedItemDetail', { FeedItemId: '42', source: '' }]],
  ['/activityLink/42', '?s=wechat', ['feedItemDetail', { FeedItemId: '42', source: 'wechat' }]],
  ['open/medWordLink/7', undefined, ['medWordDetail', { kqvId: '7' }]],
  ['/customAcademy/x', '?a=1&aId=9', ['customAcademy', { aId: '9' }]],
  ['/covid-19', undefined, ['customAcademy', { type: 'Coronavirus' }]],
  ['x/careChatLink/99', undefined, ['patientChatRoom', { data: '99' }]],
])('%s with %s opens %j', (path, params, scene) => {
  openLink(path, params);
  expect(openScene.mock.calls).toEqual([scene]);
});

test('a link without an id is dropped, one of an unknown kind leads to the home feed and asks before anything is lost', () => {
  ['/', '/customAcademy?aId=7', '/activity'].forEach((path) => openLink(path));
  expect(jumpToScene).not.toHaveBeenCalled();
  openLink('/constructor/1');
  expect(jumpToScene).toHaveBeenCalledWith('feeds');
  expect(openScene).not.toHaveBeenCalled();

  const question = jest.spyOn(ShowConfirmDialog, 'show').mockReturnValue({} as never);
  const { unmount } = renderHook(() => useAskedLeave(true));
  openLink('/constructor/1');
  expect(jumpToScene).toHaveBeenCalledTimes(1);
  question.mock.lastCall?.[0].onRightPress?.();
  expect(jumpToScene).toHaveBeenCalledTimes(2);
  unmount();
});

test('what was shared a moment ago does not come back, unless it is for members', () => {
  session.lastShareTime = Date.now() - 14_000;
  openLink('/activity/42');
  expect(openScene).not.toHaveBeenCalled();
  openLink('/careChatLink/99');
  expect(openScene).toHaveBeenCalledTimes(1);
  // The clock was set back since.
  session.lastShareTime = Date.now() + 3_600_000;
  openLink('/activity/42');
  expect(openScene).toHaveBeenCalledTimes(2);
});

test('links for members lead visitors to the sign-in', () => {
  session.auth.isVisitor = true;
  openLink('/pointCenterLink');
  expect(openScene.mock.calls).toEqual([['onboard']]);
});

test.each([
  ['/activityLink/42/wechat', 'ActivityLink', { FeedItemId: '42', source: 'wechat' }],
  ['/activityLink/42?x=1', 'ActivityLink', { FeedItemId: '42' }],
  ['/userProfileLink/7/', 'ProfileLink', { id: '7' }],
  ['/authenticationLink?id=3', 'AuthenticationLink', {}],
  [pathOf('halvora://open/activityLink/42')!, 'ActivityLink', { FeedItemId: '42' }],
])('on Android %s opens %s', (path, key, params) => expect(matchScene(path)).toEqual({ key, params }));

test('on Android other links open nothing', () => {
  expect(['/', '/activity/42', '/courseLink'].map(matchScene)).toEqual([undefined, undefined, undefined]);
});

test.each([
  ['a chat', openLink, '/careChatLink/99'],
  ['a consultation', openLink, '/consultationDetailLink/99'],
  ['a chat on Android', openLinkScene, '/careChatLink/99'],
])('what is asked about one patient goes before a link opens %s', (_what, open, path) => {
  const onLeft = jest.fn();
  showOverlay(createElement('view'), { onLeft });
  open(path);
  expect(onLeft).toHaveBeenCalledTimes(1);
});
