import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import type { FeedItem } from '../../state/feeds/feedItem';
import { settle, signedInStore } from '../../state/testStore';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { share } from '../ShareAction/ShareAction';
import { FeedCardItem } from './FeedCardItem';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));
jest.mock('../ActionSheet/ActionSheet', () => ({ ActionSheet: { show: jest.fn() } }));
jest.mock('../ShareAction/ShareAction', () => ({ share: jest.fn() }));

const member = (id: string) => ({ UserId: id, MemberId: `m-${id}`, DisplayName: { en: `Dr ${id}` } });
const author = member('author');
const post = {
  FeedItemId: 'p1',
  EntityType: 'Post',
  ActivityType: 'Create',
  Creator: author,
  ContentSummary: 'Rounds',
};
const article = { ...post, EntityType: 'Article', Title: 'Seven findings', ContentSummary: undefined };
const shared = { ActivityType: 'Share', ActivityUser: member('reader') };

const card = (item: object, props: object = {}, store = signedInStore()) => (
  <Provider store={store as never}>
    <FeedCardItem item={item as FeedItem} index={0} language="en" {...props} />
  </Provider>
);
const show = (...given: Parameters<typeof card>) => render(card(...given));

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  session.auth.token = 'token';
});

test.each<[string, object, string[], string[]]>([
  ['a post', post, ['Dr author', 'Rounds'], ['Dr reader']],
  ['an article', article, ['Seven findings'], ['Dr author']],
  [
    'an article passed on with a note',
    { ...article, ...shared, ActivityNote: 'Read!' },
    ['Dr reader', 'Read!'],
    ['shared this'],
  ],
  ['an article passed on without one', { ...article, ...shared }, ['Seven findings', 'shared this'], ['Dr author']],
  ['a post passed on without a note', { ...post, ...shared, ActivityNote: '' }, ['shared this', 'Dr author'], []],
  [
    'a comment',
    { ...post, ...shared, ActivityType: 'Comment', ActivityNote: 'Thanks' },
    ['commented already', 'Thanks'],
    [],
  ],
  [
    'a guideline',
    { FeedItemId: 'g', EntityType: 'Guide', SyncTitle: { en: 'Migraine' } },
    ['Clinical Guidelines | Migraine'],
    [],
  ],
])('%s has its card', (_name, item, texts, missing) => {
  show(item);
  texts.forEach((text) => expect(screen.getAllByText(text).length).toBeGreaterThan(0));
  missing.forEach((text) => expect(screen.queryByText(text)).toBeNull());
});

test.each(['Post', 'Article', 'Course', 'Guide', 'Opportunity', 'LearnStandings', 'Recognition', 'MedWord', 'Meetup'])(
  'a record of kind %s without anything breaks nothing',
  (EntityType) => {
    const complaint = jest.spyOn(console, 'error');
    for (const ActivityType of ['Create', 'Comment', 'Like', 'Share']) {
      show({ FeedItemId: 'x', EntityType, ActivityType, ActivityNote: 'a note' }).unmount();
    }
    expect(complaint).not.toHaveBeenCalled();
  },
);

test('a kind that this version does not know, and a record that no card can draw, draw nothing', () => {
  expect(show({ ...post, EntityType: 'Hologram' }).toJSON()).toBeNull();
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const store = signedInStore();
  const { rerender, toJSON } = show({ ...post, ContentSummary: { en: 'Rounds' } }, {}, store);
  expect(toJSON()).toBeNull();
  complaint.mockRestore();
  rerender(card(post, {}, store));
  expect(screen.getByText('Rounds')).toBeTruthy();
});

test('a like shows at once, reaches the list and the server, and turns back when the server refuses', async () => {
  const store = signedInStore();
  const actionHandler = jest.fn();
  jest.mocked(api.likePost).mockRejectedValueOnce(new Error('Not now'));
  show({ ...post, LikeCount: 999 }, { actionHandler }, store);
  fireEvent.press(screen.getByTestId('like_icon'));
  fireEvent.press(screen.getByTestId('like_icon'));
  expect(screen.getByText('1.0k')).toBeTruthy();
  expect(actionHandler.mock.calls).toEqual([[{ FeedItemId: 'p1', ILiked: true, LikeCount: 1000 }, 'Like']]);
  expect(jest.mocked(api.likePost).mock.calls).toEqual([[{ FeedItemId: 'p1' }]]);
  await act(settle);
  expect(screen.getByText('999')).toBeTruthy();
});

test('visitors may share, and nothing else', () => {
  session.auth.token = '';
  show(post);
  for (const control of ['like_icon', 'comment_icon']) {
    fireEvent.press(screen.getByTestId(control));
    expect(openScene).toHaveBeenLastCalledWith('onboard');
  }
  fireEvent.press(screen.getByTestId('share_icon'));
  expect(share).toHaveBeenCalledWith(post, expect.objectContaining({ isSelf: false }));
});

test.each<[string, object, string]>([
  ['one’s own post', { ...post, CanDelete: true }, 'Delete'],
  ['another’s post', post, 'Report'],
  [
    'another’s repost, whatever may be done to the original',
    { ...post, ...shared, ActivityNote: 'x', CanDelete: true },
    'Report',
  ],
])('the menu of %s', (_name, item, choice) => {
  show(item);
  fireEvent.press(screen.getByTestId('feed_more_btn_0'));
  expect(jest.mocked(ActionSheet.show).mock.calls[0][0].itemTitles).toEqual([choice]);
});
