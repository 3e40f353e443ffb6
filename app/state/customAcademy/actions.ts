import { action, actionType, createRequestTypes } from '../requests';
import type { CustomAcademy } from './academyRecord';

/** By its id, or by its kind. */
export interface AcademyQuery {
  aId?: string;
  type?: string;
  gc: true;
}

export const GET_ACADEMY = createRequestTypes<
  { payload: AcademyQuery },
  { payload: AcademyQuery; academy: CustomAcademy }
>('GET_ACADEMY');
/** The items that carry the label NEW. */
export const SET_ACADEMY_NEW_INDEX = actionType<{ feedItemIdsObj?: Record<string, true> }>('SET_ACADEMY_NEW_INDEX');
export const UPDATE_NEW_STATUS = createRequestTypes<{ FeedItemId: string }, { FeedItemId: string }>(
  'UPDATE_NEW_STATUS',
);
export const UPDATE_ACADEMY_FOCUS = actionType<{ isFocus: boolean }>('UPDATE_ACADEMY_FOCUS');
export const HIDE_ACADEMY_BOOKMARK_TIPS = actionType<{ academyId: string }>('HIDE_ACADEMY_BOOKMARK_TIPS');

export const getAcademy = (payload: AcademyQuery) => action(GET_ACADEMY.REQUEST, { payload });
/** The member has read an item that an academy marks as new. */
export const updateNewStatus = (FeedItemId: string) => action(UPDATE_NEW_STATUS.REQUEST, { FeedItemId });
/** Reading an item takes away its label only while an academy is open. */
export const updateAcademyFocus = (isFocus: boolean) => action(UPDATE_ACADEMY_FOCUS, { isFocus });
export const hideAcademyBookmarkTips = (academyId: string) => action(HIDE_ACADEMY_BOOKMARK_TIPS, { academyId });
