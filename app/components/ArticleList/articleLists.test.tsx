import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import { Provider } from 'react-redux';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { loadAgain } from '../../services/api/losses';
import { translationsReady } from '../../services/translations';
import { LIKE_POST, syncFeed } from '../../state/feeds/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import { action } from '../../state/requests';
import { signedInStore } from '../../state/testStore';
import { CommonArticleList } from './CommonArticleList';
import { initRelatedTags } from './initRelatedTags';
import { withRelatedTagBar } from './withRelatedTagBar';

beforeAll(() => translationsReady);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an article follows what is done to it elsewhere, and a like counts once', async () => {
  const articles: FeedItem[] = ['a', 'b'].map((FeedItemId) => ({ FeedItemId, LikeCount: 4, CommentCount: 1 }));
  const Card = ({ item, actionHandler }: { item: FeedItem; actionHandler: (...given: unknown[]) => void }) => (
    <Text
      testID="card"
      onPress={() => actionHandler({ FeedItemId: item.FeedItemId, ILiked: true, LikeCount: 5 }, { type: 'Like' })}
    >
      {`${item.FeedItemId} ${item.LikeCount} ${item.CommentCount} ${item.NewsFeedViewCount ?? '-'}`}
    </Text>
  );
  const store = signedInStore();
  render(
    <Provider store={store}>
      <CommonArticleList ItemComponent={Card as never} fetchData={async () => articles} />
    </Provider>,
  );
  await act(async () => undefined);
  const cards = () => screen.getAllByTestId('card').map(({ props }) => props.children);
  expect(cards()).toEqual(['a 4 1 -', 'b 4 1 -']);

  fireEvent.press(screen.getAllByTestId('card')[0]);
  await act(async () => void store.dispatch(action(LIKE_POST.SUCCESS, { item: { EntityId: 'a' } })));
  await act(async () => void store.dispatch(syncFeed({ FeedItemId: 'b', NewsFeedViewCount: 9, CommentCount: 3 })));
  expect(cards()).toEqual(['a 5 1 -', 'b 4 3 9']);
});

test.each([
  ['without related tags the list stands alone', 0, false, 0, false],
  ['a short bar needs no panel', 4, false, 5, false],
  ['a longer one has it', 5, false, 6, true],
  ['a second page counts', 4, true, 6, true],
])('%s', async (_, count, showSecond, tabs, hasPanel) => {
  const Articles = withRelatedTagBar(({ relatedId, isMyEduResourcePage }) => (
    <Text testID="page">{relatedId ?? (isMyEduResourcePage ? 'second' : 'all')}</Text>
  ));
  const relatedTags = Array.from({ length: count }, (__, at) => ({ TagId: `t${at}`, TagName: { en: `Tag ${at}` } }));
  render(<Articles relatedTags={relatedTags} showSecond={showSecond} secondLabel="Mine" />);
  const pages = () => screen.getAllByTestId('page', { includeHiddenElements: true }).map(({ props }) => props.children);
  expect(pages()).toEqual(['all']);
  expect(screen.queryAllByRole('tab')).toHaveLength(tabs);
  expect(Boolean(screen.queryByTestId('tag_panel_open'))).toBe(hasPanel);
  if (!tabs) return;
  fireEvent.press(screen.getByTestId(`tag_tab_${tabs - 1}`));
  expect(pages()).toEqual(['all', `t${count - 1}`]);
  // The page left behind stays laid out, but cannot be reached.
  expect(screen.getAllByTestId('page')).toHaveLength(1);
  const isNotDisplayed = ({ props }: { props: Record<string, never> }) =>
    StyleSheet.flatten<ViewStyle>(props.style)?.display === 'none';
  expect(screen.root.findAll(isNotDisplayed)).toEqual([]);
});

test('related tags that got lost come with the next connection, and the list stays as it is', async () => {
  const lost = new RequestError('lost');
  const reply = { Tag: { RelatedTags: [{ TagId: 'sleep', TagName: { en: 'Sleep' } }] } } as never;
  const getTagDetails = jest.spyOn(api, 'getTagDetails').mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  getTagDetails.mockResolvedValue(reply);
  const opened = jest.fn();
  const Screen = initRelatedTags(
    withRelatedTagBar(() => {
      useEffect(opened, []);
      return null;
    }),
  );
  render(<Screen TagId="pain" />);
  for (const tabs of [0, 0, 2]) {
    await act(async () => undefined);
    expect(screen.queryAllByRole('tab')).toHaveLength(tabs);
    act(loadAgain);
  }
  expect([opened, getTagDetails].map(({ mock }) => mock.calls.length)).toEqual([1, 3]);
});
