import { call, put } from 'typed-redux-saga';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { catchSagaMessage } from '../../services/errorReporting';
import { strings } from '../../services/translations';
import { action, inTurn, latest } from '../requests';
import * as feed from './actions';

/** An error's other fields may hold the headers or the credential with which the request was sent. */
const describe = ({ name, message, status }: Partial<RequestError>) => JSON.stringify({ name, message, status });

function* storePictures(images: feed.PostPicture[], post: feed.NewPost) {
  try {
    const { uploadMutipleImages } = yield* call(() => import('../../services/uploads/uploadFiles'));
    yield* call(uploadMutipleImages, images);
  } catch (error) {
    catchSagaMessage({ url: 'uploadMutipleImages', status: undefined, msg: describe(error as Error), data: post });
    throw new RequestError(strings('feeds.oss_image_upload_failed'));
  }
}

export const postWorkers = [
  /** A second post waits for the first, so that neither is lost. */
  inTurn(feed.CREATE_POST, function* (request) {
    const { images, data: post, totalSize } = request;
    try {
      if (images?.length) yield* storePictures(images, post);
      const item = yield* call(api.savePost, post);
      yield* put(action((post.RepGroupId ? feed.CREATE_GROUP_FEED : feed.CREATE_PERSONAL_FEED).SUCCESS, { item }));
      return { item, isGroupWidePost: Boolean(post.GroupWidePost) };
    } catch (error) {
      catchSagaMessage({ url: 'savePost', msg: describe(error as Error), data: { images, data: post, totalSize } });
      throw error;
    }
  }),

  /** The composer closes at once; a failure is told over the feed. */
  latest(feed.SHARE_POST, function* ({ share }) {
    popScene();
    yield* call(api.sharePost, share);
    yield* put(feed.getFeeds({ skip: 0 }));
    return {};
  }),
];
