import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { latestPer } from '../requests';
import { LIKE_ARTICLE_POST, UN_LIKE_ARTICLE_POST } from './actions';

const likeWorker = (family: typeof LIKE_ARTICLE_POST, send: typeof api.likePost) =>
  latestPer(
    family,
    ({ feedItemId }) => feedItemId,
    function* ({ feedItemId }) {
      return { item: yield* call(send, { FeedItemId: feedItemId }) };
    },
  );

export const kolWorkers = [
  likeWorker(LIKE_ARTICLE_POST, api.likePost),
  likeWorker(UN_LIKE_ARTICLE_POST, api.unLikePost),
];
