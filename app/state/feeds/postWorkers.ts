import { call, cancelled, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { repost } from '../../services/api/arrived/feeds';
import { catchSagaMessage } from '../../services/errorReporting';
import { strings } from '../../services/translations';
import { action, every, inTurn, quietly } from '../requests';
import { getCurrentUserId } from '../accounts/selectors';
import * as feed from './actions';
import { keepUnsent } from './unsentPosts';

function* storePictures(images: feed.PostPicture[]) {
  try {
    const { uploadMutipleImages } = yield* call(() => import('../../services/uploads/uploadFiles'));
    yield* call(uploadMutipleImages, images);
  } catch (error) {
    catchSagaMessage('uploadMutipleImages', error);
    throw new RequestError(strings('feeds.oss_image_upload_failed'));
  }
}

export const postWorkers = [
  /** A second post waits for the first, so that neither is lost. */
  inTurn(feed.CREATE_POST, function* ({ images, data: post, preview }) {
    const userId = yield* select(getCurrentUserId);
    try {
      if (images?.length) yield* storePictures(images);
      const item = yield* call(api.savePost, post);
      yield* put(action((post.RepGroupId ? feed.CREATE_GROUP_FEED : feed.CREATE_PERSONAL_FEED).SUCCESS, { item }));
      return { item, isGroupWidePost: Boolean(post.GroupWidePost), previewId: preview?.FeedItemId };
    } catch (error) {
      catchSagaMessage('savePost', error);
      keepUnsent(userId, { images, data: post });
      throw error;
    } finally {
      if (yield* cancelled()) keepUnsent(userId, { images, data: post });
    }
  }),

  /** The composer has closed; a failure is told over the feed. */
  every(feed.SHARE_POST, function* ({ share, preview }) {
    yield* call(api.sharePost, share);
    // Should it not be found, the feeds show it when they are read next.
    const item = yield* call(() => repost(share).catch(() => undefined));
    yield* put(quietly(feed.getFeeds({ skip: 0 })));
    return { item, previewId: preview?.FeedItemId };
  }),
];
