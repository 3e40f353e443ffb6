import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '../../../services/api';
import { createPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { keepUnsent, SENT_POSTS, unsentPosts } from '../../../state/feeds/unsentPosts';
import { GET_GROUP, setModeratorAuth } from '../../../state/group/actions';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { action } from '../../../state/requests';
import { settle, signedInStore } from '../../../state/testStore';
import { keptTexts } from '../../../utils/keptTexts';
import type { PickedFile } from '../../../utils/pickedFile';
import { toPost } from './postRecord';
import { useDraft } from './useDraft';

jest.mock('../../../services/api');

const store = signedInStore({
  users: { userId: 'lin' },
  group: { pages: { association: { groupDetail: {} } } as never },
});
const picture = { path: 'ecg.jpg', filename: 'ecg.jpg', mime: 'image/jpeg', size: 1 };

async function open(repGroupId?: string, beginAnew = () => undefined) {
  const { result, unmount } = renderHook(() => useDraft(repGroupId, beginAnew), {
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
  // The server leaves `Maintain` out when the member is no moderator.
  const groupDetail = { CanDoList: { Claim: true } } as GroupDetail;
  store.dispatch(action(GET_GROUP.SUCCESS, { gId: 'association', groupDetail }));
  // It was for the members. Who may read it now is for its author to say.
  expect(await takeUp()).toEqual(['Ours', 'Ours', undefined]);
});

const shot = (name: string) => ({ ...picture, path: `${name}.jpg`, filename: `${name}.jpg` });
function fail(postText: string, pictures: readonly PickedFile[]) {
  const post = toPost({ postText, pictures, url: '', tags: [], area: FeedArea.public }, 'folder');
  keepUnsent('lin', post);
  return post.data;
}
const named = ({ draft }: Awaited<ReturnType<typeof open>>) => [
  draft().text,
  draft().draft.pictures.map(({ path }) => path),
];

test('each failed post comes back with its own pictures, in their order, also when a notification closes the composer', async () => {
  const written = await open();
  act(() => written.draft().setPictures(['a', 'b', 'c'].map(shot)));
  act(() => written.draft().setPictures((held) => [...held.filter(({ path }) => path !== 'a.jpg'), shot('d')]));
  const { pictures } = written.draft().draft;
  act(() => written.draft().giveUp());
  written.unmount();
  fail('first', pictures);
  fail('second', [shot('e')]);

  const first = await open();
  expect(named(first)).toEqual(['first', ['b.jpg', 'c.jpg', 'd.jpg']]);
  act(() => first.draft().setText('first, corrected'));
  first.unmount();
  const again = await open();
  expect(named(again)).toEqual(['first, corrected', ['b.jpg', 'c.jpg', 'd.jpg']]);
  act(() => again.draft().giveUp());
  again.unmount();
  const second = await open();
  expect(named(second)).toEqual(['second', ['e.jpg']]);
  act(() => second.draft().giveUp());
  second.unmount();
});

test('a post that has arrived after all takes no other failed one with it', async () => {
  const beginAnew = jest.fn();
  const sending = await open();
  fail('first', [shot('a')]);
  const sent = fail('second', [shot('b')]);
  await act(async () => void sending.draft().send(createPost(undefined, sent, 0)));
  sending.unmount();
  jest.mocked(api.savePost.findTry).mockResolvedValueOnce({ FeedItemId: 'second' });

  const first = await open(undefined, beginAnew);
  expect(named(first)).toEqual(['first', ['a.jpg']]);
  expect(beginAnew).not.toHaveBeenCalled();
  expect(unsentPosts.get('lin')).toBeUndefined();
});

test('after a restart each lost post comes back, and none that was corrected or given up', async () => {
  const write = async (text: string) => {
    const { draft, unmount } = await open();
    act(() => draft().setText(text));
    const { data } = toPost(draft().draft, 'folder');
    jest.mocked(api.savePost).mockRejectedValueOnce(new Error('lost'));
    await act(() => draft().send(createPost(undefined, data, 0)));
    unmount();
  };
  const restart = async () => {
    unsentPosts.clear();
    (await open()).unmount();
    return (unsentPosts.get('lin') ?? []).map(({ data }) => data.Content);
  };
  const giveUp = async () => {
    const { draft, unmount } = await open();
    act(() => draft().giveUp());
    unmount();
  };
  await write('first');
  unsentPosts.clear();
  await write('second');
  expect(await restart()).toEqual(['first', 'second']);
  await write('first, corrected');
  expect(await restart()).toEqual(['second', 'first, corrected']);
  await giveUp();
  expect(await restart()).toEqual(['first, corrected']);
  await giveUp();
  expect(await restart()).toEqual([]);

  // Earlier versions kept the last one alone.
  const last = { sent: { Content: 'sent before' }, at: 0 };
  keptTexts.keep(keptTexts.entryOf('lin', SENT_POSTS), JSON.stringify(last));
  expect(await restart()).toEqual(['sent before']);
  await giveUp();
});

test('after a restart a lost post comes back for its readers, and waits while the next one is being written', async () => {
  const readers = ({ draft }: Awaited<ReturnType<typeof open>>) => [draft().text, draft().draft.area];
  const sending = await open('board');
  act(() => sending.draft().setArea(FeedArea.member));
  act(() => sending.draft().setText('salaries'));
  const { data } = toPost(sending.draft().draft, 'folder');
  jest.mocked(api.savePost).mockRejectedValueOnce(new Error('lost'));
  await act(() => sending.draft().send(createPost(undefined, data, 0)));
  sending.unmount();
  unsentPosts.clear();

  let find = (_found: undefined) => {};
  jest.mocked(api.savePost.findTry).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  const beginAnew = jest.fn();
  const next = await open('board', beginAnew);
  act(() => next.draft().setText('lunch'));
  await act(async () => find(undefined));
  expect(readers(next)).toEqual(['lunch', 'public']);
  act(() => next.draft().giveUp());
  next.unmount();
  expect(beginAnew).not.toHaveBeenCalled();
  const again = await open('board');
  expect(readers(again)).toEqual(['salaries', 'member']);
  act(() => again.draft().giveUp());
  again.unmount();

  // Earlier versions kept the text alone.
  for (const [repGroupId, area] of [['board'], ['', 'public']]) {
    keptTexts.keep(keptTexts.entryOf('lin', `post.${repGroupId}`), 'written before');
    const old = await open(repGroupId || undefined);
    expect(readers(old)).toEqual(['written before', area]);
    act(() => old.draft().giveUp());
    old.unmount();
  }
});
