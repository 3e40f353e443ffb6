/*
 * Declares the requests about member profiles and the functions that build their actions. In
 * createRequestTypes the first type is what a REQUEST carries and the second what its SUCCESS
 * carries. A caller dispatches the built action, a worker calls the server and puts or returns the
 * SUCCESS payload, and the profile state takes it in. A payload field renamed here must therefore
 * be renamed in the workers and reducers that read it as well.
 */
import type { NamedFile } from '../../services/uploads/folders';
import type { UserType } from '../accounts/userEnums';
import type { MemberSummary } from '../connection/memberSummary';
import { action, createRequestTypes, quietly } from '../requests';
import { DISABLED_PROFILE_GUIDE } from '../shell/storageSlice';
import type * as sent from './serverRequests';
import type { AwardSummary, PointsBalance, ProfileCompleteness, PublicationSummary, UserProfile } from './userProfile';

/**
 * Holds just the fields that change. It types both what is sent and what a SUCCESS merges into the
 * profile, so a field left out keeps its value.
 */
type Changes = Partial<UserProfile>;
/** `router` is called once the changes are stored. */
type Saved<Data> = { data: Data; router?: () => void };
/**
 * `path` is where the picture lies on the phone, `fileFullName` the name it is stored under.
 */
type Paper = Pick<NamedFile, 'path' | 'fileFullName'>;
/** Whose summary is asked for. Without `isSelf` it is kept as that of another member. */
type Owner = { uId?: string; isSelf?: boolean };

// The own profile
export const GET_PROFILE = createRequestTypes<{ id?: string }, { data: UserProfile }>('GET_PROFILE');
export const GET_USERINFO_COMPLETENESS = createRequestTypes<object, { profileCompleteness: ProfileCompleteness }>(
  'GET_USERINFO_COMPLETENESS',
);
/**
 * SUCCESS carries the server's reply, or the sent changes when it replies with nothing.
 */
export const UPDATE_PROFILE = createRequestTypes<Saved<Changes>, { data: Changes }>('UPDATE_PROFILE');
export const UPDATE_NAME = createRequestTypes<{ params: sent.NameChange }, { data: Changes }>('UPDATE_NAME');
export const UPDATE_AFFLIATION = createRequestTypes<Saved<sent.AffiliationChange>, { data: Changes }>(
  'UPDATE_AFFLIATION',
);
export const UPDATE_MY_DEGREES = createRequestTypes<{ data: sent.DegreeChange }, { data: Changes }>(
  'UPDATE_MY_DEGREES',
);
/**
 * Both avatar requests answer with `result`, which is an empty object when the server returns
 * nothing.
 */
export const UPDATE_AVATAR = createRequestTypes<{ source: FormData }, { result: Changes }>('UPDATE_AVATAR');
export const UPDATE_AVATAR_DATA = createRequestTypes<{ source: FormData }, { result: Changes }>('UPDATE_AVATAR_DATA');
/**
 * The text goes out as a plain string and comes back as a profile field with its languages. Saving
 * and deleting share one queue in the workers, so a deletion waits for a saving begun earlier.
 */
export const SAVE_MY_EXPERTISE = createRequestTypes<{ data: string }, { result: Changes }>('SAVE_MY_EXPERTISE');
/** `params` holds the text in all languages, which comes back when the server refuses. */
export const DELETE_MY_EXPERTISE = createRequestTypes<{ params: Pick<Changes, 'Expertise'> }>('DELETE_MY_EXPERTISE');
/**
 * Saving and deleting the area share a queue of their own, apart from that of the expertise.
 */
export const SAVE_MY_RESEARCH_AREA = createRequestTypes<{ data: string }, { result: Changes }>('SAVE_MY_RESEARCH_AREA');
export const DELETE_MY_RESEARCH_AREA = createRequestTypes<{ params: Pick<Changes, 'Area'> }>('DELETE_MY_RESEARCH_AREA');
export const VALID_EDIT = createRequestTypes<{ valid: boolean }>('VALID_EDIT');

// Publications and awards, own ones and those of others
export const GET_AWARD_SUMMARY = createRequestTypes<Owner, Owner & { data: AwardSummary }>('GET_AWARD_SUMMARY');
/**
 * The owner comes back with the data, so the state can tell own totals from those kept under
 * another member's `uId`.
 */
export const GET_PUBLICATION_SUMMARY = createRequestTypes<Owner, Owner & { data: PublicationSummary }>(
  'GET_PUBLICATION_SUMMARY',
);

// Papers for the review of identity and practice
/** Also stores the pictures, which must have their names already. */
export const UPDATE_CERTIFICATE = createRequestTypes<
  { source: Paper[]; params: sent.IdentityPapers },
  { result: sent.StoredPapers }
>('UPDATE_CERTIFICATE');
/**
 * Stores no pictures: its worker sends `params` and leaves `source` alone.
 */
export const UPDATE_CERTIFICATE_DATA = createRequestTypes<
  { source: object[]; params: sent.IdentityPapers },
  { result: sent.StoredPapers }
>('UPDATE_CERTIFICATE_DATA');
export const GET_SERVICE_AUTH_SAMPLE_IMGS = createRequestTypes<object, { files?: sent.SamplePaper[] }>(
  'GET_SERVICE_AUTH_SAMPLE_IMGS',
);
export const UPLOAD_SERVICE_AUTH_DATA = createRequestTypes<
  { payload: sent.PracticePapers & { SignatureId?: string } },
  { result: sent.PracticePapers }
>('UPLOAD_SERVICE_AUTH_DATA');
export const SET_SIGNATURE = createRequestTypes<{ img: string }, { result?: sent.Signature }>('SET_SIGNATURE');
export const GET_MY_SIGNATURE = createRequestTypes<{ sId: string }, { data?: sent.Signature }>('GET_MY_SIGNATURE');

// Points
export const GET_MY_POINTS = createRequestTypes<object, { pointsData: PointsBalance }>('GET_MY_POINTS');
/**
 * Taken off the balance in the state: 100 less 20 gives 80. It changes nothing while the balance
 * is merely the one restored from the last start.
 */
export const CHANGE_MY_POINTS = createRequestTypes<{ pointCost: number }>('CHANGE_MY_POINTS');

// Registration
/** `isGoApp`: nothing else is asked for. */
type RegisteredName = sent.NameChange & { isGoApp?: boolean };
export const UPDATE_FIRST_LAST_NAME = createRequestTypes<{ data: RegisteredName }, { data: Changes }>(
  'UPDATE_FIRST_LAST_NAME',
);
type RegisteredType = { type: UserType; note?: string };
/** With `noRouter` the present scene stays. */
export const UPDATE_USER_TYPE = createRequestTypes<{ userType: RegisteredType; noRouter?: boolean }>(
  'UPDATE_USER_TYPE',
);
export const IMPORT_MY_PROFILE = createRequestTypes<{ stagedUserId: string }, { data: UserProfile }>(
  'IMPORT_MY_PROFILE',
);

/** Members whom the server is told to leave out of further suggestions. */
export const SAVE_FILTER_MEMBERIDS = createRequestTypes<{ ids: string | string[] }>('SAVE_FILTER_MEMBERIDS');
export const GET_SUGGESTS = createRequestTypes<object, { result: MemberSummary[] }>('GET_SUGGESTS');
/**
 * `UserId` is the member to be replaced; it comes back beside the new list, so that the right
 * suggestion can be exchanged.
 */
export const GET_FILTER_SUGGESTS = createRequestTypes<
  { UserId: string },
  { params: { UserId: string; filterList: MemberSummary[] } }
>('GET_FILTER_SUGGESTS');

/**
 * The profile that is passed on; the two requests below differ in whether it goes to chat sessions
 * or to members.
 */
type SharedProfile = { MemberId: string };
export const SHARE_PROFILE_TO_CHAT_SESSION = createRequestTypes<{ params: SharedProfile & { SessionIds: string[] } }>(
  'SHARE_PROFILE_TO_CHAT_SESSION',
);
export const SHARE_PROFILE_WITH_FRIENDS = createRequestTypes<{ params: SharedProfile & { MemberIds: string[] } }>(
  'SHARE_PROFILE_WITH_FRIENDS',
);

/**
 * Password1 and Password2 both hold the new password, OldPassword the one it replaces.
 */
export interface PasswordChange {
  OldPassword: string;
  Password1: string;
  Password2: string;
  /** A signed-in member changes the password from the settings. */
  isLogin?: boolean;
}
/**
 * The loading flag travels in the payload: resetUserPassword sends true, and the SUCCESS brings
 * the value that follows.
 */
export const RESET_USER_PASSWORD = createRequestTypes<
  { password: PasswordChange; resetPasswordLoading: boolean },
  { resetPasswordLoading: boolean }
>('RESET_USER_PASSWORD');

export const validEdit = (valid: boolean) => action(VALID_EDIT.REQUEST, { valid });
export const getProfile = (id?: string) => action(GET_PROFILE.REQUEST, { id });
/**
 * Wrapped in quietly, as getMyPoints is; the other requests here go out plain.
 */
export const getUserInfoCompleteness = () => quietly(action(GET_USERINFO_COMPLETENESS.REQUEST));
/**
 * `router` is run by the worker after the SUCCESS is put, so it sees the changed profile; after a
 * failure it is not called.
 */
export const updateProfile = (data: Changes, router?: () => void) => action(UPDATE_PROFILE.REQUEST, { data, router });
export const updateAvatar = (source: FormData) => action(UPDATE_AVATAR.REQUEST, { source });
export const updateAvatarData = (source: FormData) => action(UPDATE_AVATAR_DATA.REQUEST, { source });
export const updateName = (params: sent.NameChange) => action(UPDATE_NAME.REQUEST, { params });
/**
 * Goes on to the choice of member type, or straight to the feeds when `isGoApp` is set.
 */
export const updateFirstLastName = (data: RegisteredName) => action(UPDATE_FIRST_LAST_NAME.REQUEST, { data });
export const updateMyDegrees = (data: sent.DegreeChange) => action(UPDATE_MY_DEGREES.REQUEST, { data });
export const updateUserType = (userType: RegisteredType, noRouter?: boolean) =>
  action(UPDATE_USER_TYPE.REQUEST, { userType, noRouter });
/**
 * `params` must name the same pictures as `source`: a `fileFullName` ending in card.jpg goes with
 * a file name ending in card.jpg.
 */
export const updateCertificate = (source: Paper[], params: sent.IdentityPapers) =>
  action(UPDATE_CERTIFICATE.REQUEST, { source, params });
export const updateCertificateData = (source: object[], params: sent.IdentityPapers) =>
  action(UPDATE_CERTIFICATE_DATA.REQUEST, { source, params });
export const updateMyAffiliation = (data: sent.AffiliationChange, router?: () => void) =>
  action(UPDATE_AFFLIATION.REQUEST, { data, router });
/** Takes over what is known of somebody who has not registered yet. */
export const importMyProfile = (stagedUserId: string) => action(IMPORT_MY_PROFILE.REQUEST, { stagedUserId });
export const resetUserPassword = (password: PasswordChange) =>
  action(RESET_USER_PASSWORD.REQUEST, { password, resetPasswordLoading: true });
export const shareProfileToChatSession = (params: SharedProfile & { SessionIds: string[] }) =>
  action(SHARE_PROFILE_TO_CHAT_SESSION.REQUEST, { params });
export const shareProfileWithFriends = (params: SharedProfile & { MemberIds: string[] }) =>
  action(SHARE_PROFILE_WITH_FRIENDS.REQUEST, { params });
/** The invitation to complete the profile is not shown again. */
export const enabledGuide = () => action(DISABLED_PROFILE_GUIDE);
export const saveMyExpertise = (data: string) => action(SAVE_MY_EXPERTISE.REQUEST, { data });
/**
 * Pass the present text: it disappears from the profile at once, and these `params` are what
 * brings it back after a failure.
 */
export const deleteMyExpertise = (params: Pick<Changes, 'Expertise'>) =>
  action(DELETE_MY_EXPERTISE.REQUEST, { params });
export const saveMyResearchArea = (data: string) => action(SAVE_MY_RESEARCH_AREA.REQUEST, { data });
export const deleteMyResearchArea = (params: Pick<Changes, 'Area'>) =>
  action(DELETE_MY_RESEARCH_AREA.REQUEST, { params });
/**
 * For the own summary set `isSelf`; a `uId` alone files the result under that member.
 */
export const getAwardSummary = (uId?: string, isSelf?: boolean) => action(GET_AWARD_SUMMARY.REQUEST, { uId, isSelf });
export const getPublicationSummary = (uId?: string, isSelf?: boolean) =>
  action(GET_PUBLICATION_SUMMARY.REQUEST, { uId, isSelf });
export const saveFilterMembers = (ids: string | string[]) => action(SAVE_FILTER_MEMBERIDS.REQUEST, { ids });
export const getSuggests = () => action(GET_SUGGESTS.REQUEST);
/** Asks for somebody in place of a suggested member. */
export const getFilterSuggests = (UserId: string) => action(GET_FILTER_SUGGESTS.REQUEST, { UserId });
export const getMyPoints = () => quietly(action(GET_MY_POINTS.REQUEST));
/**
 * Give the cost as a positive number, since it is subtracted.
 */
export const changeMyPoint = (pointCost: number) => action(CHANGE_MY_POINTS.REQUEST, { pointCost });
export const getServiceAuthSampleImgs = () => action(GET_SERVICE_AUTH_SAMPLE_IMGS.REQUEST);
export const uploadServiceAuthData = (payload: sent.PracticePapers & { SignatureId?: string }) =>
  action(UPLOAD_SERVICE_AUTH_DATA.REQUEST, { payload });
export const setSignature = (img: string) => action(SET_SIGNATURE.REQUEST, { img });
export const getMySignature = (sId: string) => action(GET_MY_SIGNATURE.REQUEST, { sId });
