import { call, cancelled, put, select } from 'typed-redux-saga';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { catchSagaMessage } from '../../services/errorReporting';
import { strings } from '../../services/translations';
import { action, every, type FieldsOf, inTurn } from '../requests';
import type { RootState } from '../rootReducer';
import { getCurrentUserId } from '../accounts/selectors';
import * as feed from './actions';
import type { FeedItem } from './feedItem';
import { interruptedPosts } from './interruptedPosts';

function* storePictures(images: feed.PostPicture[]) {
  try {
    const { uploadMutipleImages } = yield* call(() => import('../../services/uploads/uploadFiles'));
    yield* call(uploadMutipleImages, images);
  } catch (error) {
    catchSagaMessage('uploadMutipleImages', error);
    throw new RequestError(strings('feeds.oss_image_upload_failed'));
  }
}

/** Where the server's clock cannot be read, the phone's may differ. */
const CLOCK_TOLERANCE = 5 * 60_000;
const MY_NEWEST = 20;

const isSince = (time: string | undefined, sentAt: number) => Date.parse(time ?? '') > sentAt - CLOCK_TOLERANCE;

const isPost =
  ({ data, sentAt }: feed.SentPost) =>
  ({ ContentSummary, PictureFileNames = [], CreatedDate }: FeedItem) =>
    ContentSummary === data.Content &&
    // A text that outlived the application has lost its pictures.
    (!data.PictureFileNames || PictureFileNames.join() === data.PictureFileNames.join()) &&
    isSince(CreatedDate, sentAt);

const isRepost =
  ({ FeedItemId, Note }: feed.Repost, sentAt: number) =>
  ({ OriginalId, ActivityNote, ActivityDate }: FeedItem) =>
    OriginalId === FeedItemId && (ActivityNote ?? '') === Note && isSince(ActivityDate, sentAt);

function* findMine(isMeant: (item: FeedItem) => boolean) {
  const { memberId, userId } = yield* select(({ users }: RootState) => users);
  const query = { skip: 0, take: MY_NEWEST, mId: memberId ?? undefined, userId: userId ?? undefined };
  return (yield* call(api.getUserCreatedAndSharedFeeds, query))?.find(isMeant);
}

function* save(post: FieldsOf<typeof feed.CREATE_POST.REQUEST>) {
  // A post whose answer was lost has arrived all the same: sent once more, it would stand there twice.
  const arrived = post.isRepeated ? yield* findMine(isPost(post)) : undefined;
  if (arrived) return arrived;
  if (post.images?.length) yield* storePictures(post.images);
  return yield* call(api.savePost, post.data);
}

export const postWorkers = [
  /** A second post waits for the first, so that neither is lost. */
  inTurn(feed.CREATE_POST, function* (request) {
    const { images, data: post, preview, sentAt } = request;
    const userId = yield* select(getCurrentUserId);
    try {
      const item = yield* save(request);
      yield* put(action((post.RepGroupId ? feed.CREATE_GROUP_FEED : feed.CREATE_PERSONAL_FEED).SUCCESS, { item }));
      return { item, isGroupWidePost: Boolean(post.GroupWidePost), previewId: preview?.FeedItemId };
    } catch (error) {
      catchSagaMessage('savePost', error);
      throw error;
    } finally {
      if (yield* cancelled()) interruptedPosts.set(userId, { images, data: post, sentAt });
    }
  }),

  /** The composer closes at once; a failure is told over the feed. */
  every(feed.SHARE_POST, function* ({ share, sentAt, preview, isRepeated }) {
    popScene();
    const isMeant = isRepost(share, sentAt);
    let item = isRepeated ? yield* findMine(isMeant) : undefined;
    if (!item) {
      yield* call(api.sharePost, share);
      try {
        item = yield* findMine(isMeant);
      } catch {
        // It has arrived; the feeds show it when they are read next.
      }
    }
    yield* put(feed.getFeeds({ skip: 0 }));
    return { item, previewId: preview?.FeedItemId };
  }),
];
