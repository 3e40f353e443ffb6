import { call, put, select } from 'typed-redux-saga';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { syncGroupFeedLike, syncGroupFeedUnLike } from '../group/actions';
import { GroupType } from '../group/groupConstants';
import { action, every, latestPer, type RequestTypes } from '../requests';
import { getNavReducer } from '../shell/selectors';
import * as feed from './actions';
import { sendLike } from './sendLike';

const item = ({ feedItemId }: { feedItemId: string }) => feedItemId;
const itemIn = ({ params }: { params: { FeedItemId: string } }) => params.FeedItemId;

const likeWorker = (family: typeof feed.LIKE_POST, liked: boolean, syncGroup: typeof syncGroupFeedLike) =>
  latestPer(family, item, function* ({ feedItemId, fromSence }) {
    const [shownScene] = yield* select(getNavReducer);
    const record = yield* call(sendLike, feedItemId, liked);
    analytics.onEvent('num_tap_feed_like');
    yield* put(action(family.SUCCESS, { item: { ...record, EntityId: feedItemId } }));
    yield* put(action(feed.SYNC_FEED_LIKE.REQUEST, { FeedItemId: feedItemId, like: liked }));
    if ([fromSence, shownScene].includes(GroupType.GroupDetail)) yield* put(syncGroup(record));
  });

const shareWorker = <Params extends { FeedItemId: string }>(
  family: RequestTypes<{ params: Params }>,
  send: (params: Params) => Promise<unknown>,
  confirm?: () => void,
) =>
  every(family, function* ({ params }) {
    yield* call(send, params);
    yield* put(action(feed.UPDATE_ITEM_SHARE_COUNT.REQUEST, { FeedItemId: params.FeedItemId }));
    confirm?.();
  });

const confirmShared = () => showRootToast(strings('feeds.shareSuccess'));

/** The latest request for an item counts; what is done to another item meanwhile runs on. */
export const reactionWorkers = [
  likeWorker(feed.LIKE_POST, true, syncGroupFeedLike),
  likeWorker(feed.UN_LIKE_POST, false, syncGroupFeedUnLike),

  every(feed.DELETE_FEED, function* ({ feedItemId }) {
    yield* call(api.deleteItem, { FeedItemId: feedItemId });
    return { feedItemId };
  }),
  every(feed.UN_SHARE_FEED, function* ({ feedItemId }) {
    yield* call(api.unshareItem, { FeedItemId: feedItemId });
    return { feedItemId };
  }),

  shareWorker(feed.SHARE_SOCIAL_FEED, api.shareSocial),
  shareWorker(feed.SHARE_TO_CHAT_SESSION, api.shareToChatSessions, confirmShared),
  shareWorker(feed.SHARE_WITH_FRIENDS, api.shareWithFriends, confirmShared),

  latestPer(feed.TRANSLATE_POST, itemIn, function* ({ params }) {
    const translation = yield* call(api.translate, params);
    analytics.onEvent('num_tap_feed_translate');
    return { item: translation, FeedItemId: params.FeedItemId };
  }),

  latestPer(
    feed.GET_COMMENTS,
    ({ params }) => params.fId,
    function* ({ params }) {
      return { data: yield* call(api.getComments, params), fId: params.fId };
    },
  ),
  every(feed.COMMENT_POST, function* ({ params, preview }) {
    const item = yield* call(params.CommentId ? api.replyComment : api.commentPost, params);
    analytics.onEvent('num_tap_feed_comment');
    return { item, FeedItemId: params.FeedItemId, previewId: preview?.kqvId };
  }),
  latestPer(
    feed.DELETE_COMMENT,
    ({ kqvId }) => kqvId,
    function* ({ kqvId, fId }) {
      yield* call(api.deleteMyComment, { CommentId: kqvId });
      return { kqvId, fId };
    },
  ),
  latestPer(
    feed.COMMENT_TRANSLATE,
    ({ params }) => params.CommentId,
    function* ({ params }) {
      const translation = yield* call(api.commentTranslate, params);
      analytics.onEvent('num_tap_comment_translate');
      return { translation, CommentId: params.CommentId, fId: params.fId };
    },
  ),
];
