import { pagedList } from '../pagedList';
import { type Handler, on } from '../requests';
import { FOLLOW_TAG, UN_FOLLOW_TAG } from '../tag/actions';
import * as feed from './actions';
import type { FeedsState } from './feedsState';

export const tagHandlers: Handler<FeedsState>[] = [
  ...pagedList<FeedsState>(feed.GET_HOT_TAG, 'hotTagList', 'hotTagStatus'),
  on(feed.FOLLOW_HOT_TAG.REQUEST, (state, { TagId }) => {
    for (const tag of state.hotTagList) if (tag.TagId === TagId) tag.Following = !tag.Following;
  }),

  on(feed.GET_FOLLOW_HOT_TAGS.SUCCESS, (state, { Tags }) => {
    state.followHotTagList = Tags;
  }),
  on(FOLLOW_TAG.SUCCESS, (state, { data }) => {
    state.followHotTagList.push({ FollowedByMe: true, Type: 'Followee', Tag: data });
  }),
  on(UN_FOLLOW_TAG.SUCCESS, (state, { data }) => {
    state.followHotTagList = state.followHotTagList.filter(({ Tag }) => Tag.kqvId !== data.kqvId);
  }),

  on(feed.GET_TAGS_BY_SPECIAL_USAGE.SUCCESS, (state, { Tags }) => {
    state.medicalCaseTags = Tags;
  }),
  on(feed.GET_HASH_TAG.SUCCESS, (state, { Tags }) => {
    state.hashTags = Tags;
  }),
  on(feed.ADD_HISTORY_TYPE.REQUEST, (state, { tagId }) => {
    if (!state.tagTypeArr.includes(tagId)) state.tagTypeArr.push(tagId);
  }),
  on(feed.DELETE_HISTORY_TYPE.REQUEST, (state, { tagId }) => {
    state.tagTypeArr = state.tagTypeArr.filter((id) => id !== tagId);
  }),
];
