import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { GET_GROUP, setModeratorAuth } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { action } from '../../../state/requests';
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

test('a post in the name of an institution and one’s own wait side by side, until only one’s own can be sent', async () => {
  const write = async (repGroupId: string | undefined, text: string) => {
    const { draft, unmount } = await open(repGroupId);
    act(() => {
      draft().setText(text);
      draft().setPictures([{ ...picture, path: text }]);
      if (repGroupId) draft().setArea(FeedArea.member);
    });
    unmount();
  };
  const takeUp = async (repGroupId?: string) => {
    const { draft, unmount } = await open(repGroupId);
    const { postText, pictures, area } = draft().draft;
    act(() => draft().giveUp());
    unmount();
    return [postText, ...pictures.map(({ path }) => path), area];
  };
  store.dispatch(setModeratorAuth('association'));
  await write(undefined, 'Mine');
  await write('association', 'Ours');
  expect(await takeUp()).toEqual(['Mine', 'Mine', 'public']);
  expect(await takeUp('association')).toEqual(['Ours', 'Ours', 'member']);

  await write('association', 'Ours');
  expect(await takeUp()).toEqual(['', 'public']);
  // As the server tells it, `Maintain` is missing.
  const groupDetail = { CanDoList: { Claim: true } } as GroupDetail;
  store.dispatch(action(GET_GROUP.SUCCESS, { gId: 'association', groupDetail }));
  expect(await takeUp()).toEqual(['Ours', 'Ours', 'public']);
});
