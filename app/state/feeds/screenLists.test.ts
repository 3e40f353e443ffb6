import { action } from '../requests';
import { signedInStore } from '../testStore';
import { COMMENT_POST, DELETE_FEED, LIKE_POST } from './actions';
import type { FeedItem } from './feedItem';
import { followItems } from './screenLists';

test('rows that a screen keeps follow what is done to their items', () => {
  const store = signedInStore();
  let rows: readonly FeedItem[] = [{ FeedItemId: 'a', LikeCount: 2 }, { FeedItemId: 'b' }, { FeedItemId: 'c' }];
  const stop = followItems((mirror) => {
    rows = mirror(rows);
  });
  const untouched = rows[2];
  store.dispatch(action(LIKE_POST.SUCCESS, { item: { EntityId: 'a' } }));
  store.dispatch(action(COMMENT_POST.SUCCESS, { item: { kqvId: 'comment' }, FeedItemId: 'a' } as never));
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'b' }));
  expect(rows).toEqual([{ FeedItemId: 'a', LikeCount: 3, ILiked: true, CommentCount: 1 }, { FeedItemId: 'c' }]);
  expect(rows[1]).toBe(untouched);

  stop();
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'a' }));
  expect(rows).toHaveLength(2);
});
