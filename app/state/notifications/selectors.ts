/*
 * Reads the notification slice, or one field of it, so that callers need not know where it lies.
 */
import type { RootState } from '../rootReducer';

export const getNotification = (state: RootState) => state.notification;
export const getMainFeedCount = (state: RootState) => state.notification.newMainFeedCount;
export const getFollowFeedCount = (state: RootState) => state.notification.newFollowFeedCount;
export const getNotificationList = (state: RootState) => state.notification.notificationList;
