import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { noModeratorAuth, setModeratorAuth } from '../../../state/group/actions';
import { settle, signedInStore } from '../../../state/testStore';
import { useDraft } from './useDraft';

jest.mock('../../../services/api');

const store = signedInStore({
  users: { userId: 'lin' },
  group: { pages: { association: { groupDetail: {} } } as never },
});
const picture = { path: 'ecg.jpg', filename: 'ecg.jpg', mime: 'image/jpeg', size: 1 };

async function open(repGroupId?: string) {
  const { result, unmount } = renderHook(() => useDraft(repGroupId, () => undefined), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(settle);
  return { draft: () => result.current, unmount };
}

test('what a notification has closed is there again, with its pictures, and nothing that was given up', async () => {
  const first = await open();
  act(() => first.draft().setPictures([picture]));
  first.unmount();

  const second = await open();
  expect(second.draft().draft.pictures).toEqual([picture]);
  act(() => second.draft().giveUp());
  second.unmount();
  expect((await open()).draft().draft.pictures).toEqual([]);
});

test('what can no longer be said in the name of an institution is offered as the member’s own', async () => {
  store.dispatch(setModeratorAuth('association'));
  const written = await open('association');
  act(() => written.draft().setText('We meet on Friday'));
  written.unmount();
  const own = await open();
  expect(own.draft().text).toBe('');
  own.unmount();

  store.dispatch(noModeratorAuth('association'));
  expect((await open()).draft().text).toBe('We meet on Friday');
});
