import { call, put, select } from 'typed-redux-saga';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { catchSagaMessage } from '../../services/errorReporting';
import { strings } from '../../services/translations';
import { action, type FieldsOf, inTurn, latest } from '../requests';
import type { RootState } from '../rootReducer';
import * as feed from './actions';
import type { FeedItem } from './feedItem';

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

/** The clocks of phone and server differ. */
const CLOCK_TOLERANCE = 5 * 60_000;
const MY_NEWEST = 20;

const isSaved = (
  { ContentSummary, PictureFileNames = [], CreatedDate = '' }: FeedItem,
  { data, sentAt }: feed.SentPost,
) =>
  ContentSummary === data.Content &&
  PictureFileNames.join() === (data.PictureFileNames ?? []).join() &&
  Date.parse(CreatedDate) > sentAt - CLOCK_TOLERANCE;

/** A post whose answer was lost has arrived all the same: sent once more, it would stand there twice. */
function* findArrived(post: feed.SentPost) {
  const { memberId, userId } = yield* select(({ users }: RootState) => users);
  const query = { skip: 0, take: MY_NEWEST, mId: memberId ?? undefined, userId: userId ?? undefined };
  const mine = yield* call(api.getUserCreatedAndSharedFeeds, query);
  return mine?.find((item) => isSaved(item, post));
}

function* save(post: FieldsOf<typeof feed.CREATE_POST.REQUEST>) {
  const arrived = post.isRepeated ? yield* findArrived(post) : undefined;
  if (arrived) return arrived;
  if (post.images?.length) yield* storePictures(post.images, post.data);
  return yield* call(api.savePost, post.data);
}

export const postWorkers = [
  /** A second post waits for the first, so that neither is lost. */
  inTurn(feed.CREATE_POST, function* (request) {
    const { images, data: post, totalSize, preview } = request;
    try {
      const item = yield* save(request);
      yield* put(action((post.RepGroupId ? feed.CREATE_GROUP_FEED : feed.CREATE_PERSONAL_FEED).SUCCESS, { item }));
      return { item, isGroupWidePost: Boolean(post.GroupWidePost), previewId: preview?.FeedItemId };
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
