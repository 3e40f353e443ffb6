import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { setfollowSummary } from '../connection/actions';
import { latest, latestPer } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as tags from './actions';
import type { Tag } from './tagRecords';

const tagOf = ({ data }: { data: Tag }) => data.kqvId;

export const tagWorkers = [
  latestPer(tags.FOLLOW_TAG, tagOf, function* ({ data }) {
    yield* call(api.followTag, { TagId: data.kqvId });
    yield* put(setfollowSummary({ deltaFolloweeNum: 1, id: data.kqvId }));
    return { data };
  }),
  latestPer(tags.UN_FOLLOW_TAG, tagOf, function* ({ data }) {
    yield* call(api.unFollowTag, { TagId: data.kqvId });
    yield* put(setfollowSummary({ deltaFolloweeNum: -1, id: data.kqvId }));
    return { data };
  }),
  shareWorker(tags.SHARE_TAG_TO_CHAT_SESSIONS, api.shareTagToChatSessions, idAs('TagId')),
  shareWorker(tags.SHARE_TAG_WITH_FRIENDS, api.shareTagWithFriends),
  latest(tags.SHARE_TAG_SOCIAL, function* ({ params }) {
    yield* call(api.shareTagSocial, params);
  }),
];
