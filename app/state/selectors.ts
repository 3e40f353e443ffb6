import type { RootState } from './rootReducer';

/** Reads of the store for the request workers; screens read it directly. */
export const getToken = (state: RootState) => state.auth.token;
export const getUpdManualEnable = (state: RootState) => state.storage.updManualEnable;
export const getConnectState = (state: RootState) => state.settings.isConnected;
export const getNavReducer = (state: RootState) => state.navReducer.scenes;
export const getCountryList = (state: RootState) => state.commonData.countries;
export const getGroupLookUpList = (state: RootState) => state.commonData.myGroups;

export const getActionTokenId = (state: RootState) => state.users.actionTokenId;
export const getTokenType = (state: RootState) => state.users.tokenType;
export const getIncompleteInfo = (state: RootState) => state.users.IncompleteInfo;
export const getCurrentUserId = (state: RootState) => state.users.userId;
export const getOtherGroups = (state: RootState) => state.users.myOtherGroups;
export const getThirdPartyType = (state: RootState) => state.users.thirdPartyType;
export const getUtdCookie = (state: RootState) => state.users.updCookies;
export const getUtdCookieCreateTime = (state: RootState) => state.users.updCookieCreateTime;
/** Empty unless both parts of the clinical reference's account are there. */
export const getIsValidForAccount = (state: RootState) => state.users.updUserName && state.users.updPassword;
export const getZirEzoCookie = (state: RootState) => state.users.zirEzoToken;
export const getZirEzoCookieCreateTime = (state: RootState) => state.users.zirEzoCreateTime;

export const getNotification = (state: RootState) => state.notification;
export const getMainFeedCount = (state: RootState) => state.notification.newMainFeedCount;
export const getFollowFeedCount = (state: RootState) => state.notification.newFollowFeedCount;
export const getNotificationList = (state: RootState) => state.notification.notificationList;

export const getNewsFeedList = (state: RootState) => state.feeds.dataList;
export const getHomeTabNewsObj = (state: RootState) => state.feeds.newsDataListObj;
export const getFollowFeedData = (state: RootState) => state.feeds.followFeedList;

export const getCurrentProfile = (state: RootState) => state.profile.currentProfile;
export const getFilterSuggestMemberIds = (state: RootState) => state.profile.filterSuggestMemberIds;

export const getSessionsList = (state: RootState) => state.messages.sessions;

export const getNewConsulMsgCount = (state: RootState) => state.patientCare.newConsultationMessageCount;
export const getWaitingConsultationCount = (state: RootState) => state.patientCare.waitingConsultationCount;
export const getNewFollowUpMessageCount = (state: RootState) => state.patientCare.newFollowUpMessageCount;
export const getPendingPatientNumber = (state: RootState) => state.patientCare.pendingPatientNumber;
export const getInProgressConsulMsgCount = (state: RootState) => state.patientCare.inProgressConsulMsgCount;
export const getCompleteConsulMsgCount = (state: RootState) => state.patientCare.completeConsulMsgCount;
export const getConsultations = (state: RootState) => state.patientCare.consultations;
/** The chat with a patient that is open. */
export const getPatientSession = (state: RootState) => state.patientMessages.currentSession;
export const getPhoneWaitingNumber = (state: RootState) => state.chronicPain.phoneWaitingNumber;
export const getSelectedMedicineIds = (state: RootState) => state.medicine.selectedMedicineIds;
