import type { RootState } from '../rootReducer';

/** Reads of the store for the request workers; screens read it directly. */
export const getToken = (state: RootState) => state.auth.token;
export const getActionTokenId = (state: RootState) => state.users.actionTokenId;
/** Whose password is set: the member's own, or else that of whoever got the code. */
export const getPasswordOwner = ({ auth, users }: RootState) =>
  (auth.token && !auth.isVisitor ? users.username : users.codeSentTo) ?? '';
export const getTokenType = (state: RootState) => state.users.tokenType;
/** The member has registered and not yet gone on into the application. It holds through a restart. */
export const isRegistering = ({ auth, users }: RootState) =>
  Boolean(auth.token) && !auth.isVisitor && Boolean(auth.currentUserId) && users.newcomerId === auth.currentUserId;
export const getVisitorUser = (state: RootState) => state.users.visitorUser;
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
