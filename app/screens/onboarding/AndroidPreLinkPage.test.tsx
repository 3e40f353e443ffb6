/*
 * Checks where the link page leads for a member, a visitor and nobody signed in. Navigation is
 * mocked and the store is a bare stub, so each case renders the page afresh and reads the recorded
 * calls.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as navigation from '../../navigations/navigation';
import AndroidPreLinkPage from './AndroidPreLinkPage';

jest.mock('../../navigations/navigation');
const { openNamedScene, replaceRoute } = jest.mocked(navigation);

const dispatch = jest.fn();
const show = (routeName: string, link: object, auth: { token: string | null; isVisitor: boolean }) => {
  jest.clearAllMocks();
  // The state is fixed for the whole render, so `subscribe` needs to do no more than return an
  // empty unsubscribe function.
  const store = { getState: () => ({ auth }), subscribe: () => () => undefined, dispatch } as never;
  render(
    <Provider store={store}>
      <AndroidPreLinkPage routeName={routeName} {...link} />
    </Provider>,
  );
};
const member = { token: 'token', isVisitor: false };
const visitor = { token: 'token', isVisitor: true };
const nobody = { token: null, isVisitor: false };

test('a link leads to its scene, by way of the sign-in where that is for members only', () => {
  show('CourseLink', { cId: '42' }, member);
  expect(replaceRoute).toHaveBeenCalledWith(undefined, 'courseDetail', { cId: '42' });
  // This link has no `id`: the page passes an empty text for a missing parameter.
  show('AuthenticationLink', {}, member);
  expect(replaceRoute).toHaveBeenCalledWith(undefined, 'authentication', { id: '' });
  for (const who of [visitor, nobody]) {
    show('CareChatLink', { data: '9' }, who);
    expect(replaceRoute.mock.calls).toEqual([[undefined, 'initLogin']]);
    expect(dispatch).not.toHaveBeenCalled();
  }
});

test('nobody signed in becomes a visitor first, and the scene opens once the tree stands again', () => {
  jest.useFakeTimers();
  show('GroupLink', { gId: '7' }, nobody);
  // The mocked `dispatch` runs nothing, so the callback inside the action is taken out and called
  // by hand.
  const [[{ isVisitor, callback }]] = dispatch.mock.calls;
  expect(isVisitor).toBe(true);
  callback();
  expect(openNamedScene).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(openNamedScene).toHaveBeenCalledWith('groupDetail', { gId: '7' });
  jest.useRealTimers();
});
