/*
 * Checks which scene the router shows first, when its tree is built anew, which scene names open
 * from outside, and how opening a scene can lead elsewhere. The registration and first-scene tests
 * use a store of their own, while the later ones go through renderScreen or call openNamedScene
 * alone. Scenes are opened through a navigation module that all tests share, so a test that draws
 * the Router also unmounts it at its end.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { api } from '../services/api';
import { session } from '../services/session';
import { CURRENT_USER, endRegistration, LOGIN_USER, logout, setPassword } from '../state/accounts/actions';
import { action } from '../state/requests';
import { renderScreen } from '../state/renderScreen';
import { settle, signedInStore } from '../state/testStore';
import { currentScene, openNamedScene, openScene, popScene } from './navigation';
import { fetchFirstScene, Router, useBuild } from './Router';

jest.mock('../services/api');
// Hands the scenes back unwrapped, so the Router draws without waiting for what initApp would add
// around them.
jest.mock('../hoc/initApp', () => ({ initApp: (scenes: unknown) => scenes }));

/**
 * Carries the same token as the later LOGIN_USER.SUCCESS, so that action leaves the router's token
 * unchanged.
 */
const newcomer = { UserToken: 'newcomer', UserName: '13900000001', kqvId: 'n', IncompleteInfo: true };

test('a newcomer gives the base information first, undisturbed by what arrives meanwhile', async () => {
  const store = signedInStore();
  // The store starts signed in; logging out first gives useBuild a null token to count from.
  store.dispatch(logout());
  await settle();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useBuild, { wrapper });
  expect(result.current).toMatchObject({ count: 0, state: { token: null } });

  jest.mocked(api.registerNewUser).mockResolvedValueOnce(newcomer);
  await act(async () => {
    store.dispatch(setPassword({ Password1: 'Halvora#1', Password2: 'Halvora#1' }));
    await settle();
  });
  expect(result.current).toMatchObject({ count: 1, state: { token: 'newcomer', isRegistering: true } });

  // ShowResidency does change the router state, but the count stays at 1 while registration lasts.
  // Building anew here would throw away the half-filled form; the change takes effect when
  // endRegistration raises the count to 2.
  act(() => {
    store.dispatch(action(LOGIN_USER.SUCCESS, { UserToken: 'newcomer', CurrentUserId: 'n', ShowResidency: true }));
    store.dispatch(action(CURRENT_USER.SUCCESS, { user: newcomer }));
  });
  expect(result.current).toMatchObject({ count: 1 });
  act(() => void store.dispatch(endRegistration()));
  expect(result.current).toMatchObject({ count: 2, state: { isRegistering: false, showResidency: true } });
});

// The store's newcomerId is 'n', so signing in as 'n' leads to the base information, while 'm'
// gets the first tab.
test.each([
  ['signed out', logout(), 'login_input'],
  ['a newcomer', action(LOGIN_USER.SUCCESS, { UserToken: 'newcomer', CurrentUserId: 'n' }), 'enter_the_app'],
  ['a member', action(LOGIN_USER.SUCCESS, { UserToken: 'member', CurrentUserId: 'm' }), 'home_search'],
])('a start draws its first scene at once, without a placeholder: %s', async (_who, before, shown) => {
  const store = signedInStore({ users: { newcomerId: 'n' } });
  store.dispatch(before);
  // Must finish before the render: getByTestId looks once without waiting and throws if the
  // fallback is still drawn.
  await fetchFirstScene(store.getState());
  render(<Router />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  screen.getByTestId(shown);
  screen.unmount();
});

test('a link, a banner or a record opens neither a sign-in nor what follows a sending', () => {
  // The filter keeps the names for which openNamedScene returns something truthy. No Router is
  // drawn, as importing its module already declares the scenes.
  const open = [
    'onboard',
    'initLogin',
    'phoneLogin',
    'setPassword',
    'edChooseSuccess',
    'debugInfo',
    'setting',
    'studioTab',
  ].filter((key) => openNamedScene(key));
  expect(open).toEqual(['setting', 'studioTab']);
});

test('whoever has no open practice reads what patients write, and is invited to open one before anything begins', async () => {
  renderScreen(<Router />);
  const openedBy = (PatientCareEnabled: boolean) => {
    session.setAuthInfo({ UserToken: 'token', UserName: 'lin', PatientCareEnabled });
    // Each scene is noted before it is popped, so the next one opens from the root again.
    return ['patientChatRoom', 'createPrescription', 'surveyTemplateList'].map((key) => {
      act(() => void openNamedScene(key, { data: 'chat', participants: [] }));
      const opened = currentScene();
      act(() => popScene());
      return opened;
    });
  };
  expect(openedBy(false)).toEqual(['patientChatRoom', 'serviceVerification', 'serviceVerification']);
  expect(openedBy(true)).toEqual(['patientChatRoom', 'createPrescription', 'surveyTemplateList']);
  screen.unmount();
});

test('on an iPhone a swipe leads back from the edge alone, and belongs to what is touched elsewhere', async () => {
  renderScreen(<Router />);
  act(() => void openScene('setting'));
  await act(settle);
  // RNSScreen is a native view's name, not a component, hence the cast. Two are found: the root
  // with the tabs, and the setting scene above it.
  const views = screen.UNSAFE_getAllByType('RNSScreen' as unknown as ComponentType<Record<string, unknown>>);
  expect(views.map(({ props }) => props.fullScreenSwipeEnabled)).toEqual(['false', 'false']);
  screen.unmount();
});
