/*
 * Binds the server's paths for the member's profile, awards, education, professions and
 * publications, and for the lookups of places and specialties, to typed functions. A caller passes
 * one object of parameters; fields that are null or undefined are dropped before sending, and the
 * promise gives the `data` of the reply with its inner nulls cleared. Where a reply type includes
 * null, the caller has to cope with a success that brings no record. The two sharing calls are
 * built by `intoChats` and `toFriends`, which add the chats or members to the `MemberId` given
 * here.
 */
import type { OtherGroup, Verification } from '../../../state/accounts/actions';
import type { BindReply } from '../../../state/accounts/bindReply';
import type { LoginResult } from '../../../state/accounts/loginResult';
import type { EmailBinding, PhoneBinding } from '../../../state/accounts/serverRequests';
import type { UserType } from '../../../state/accounts/userEnums';
import type { Award } from '../../../state/achievement/award';
import type { Invitee, InviteeNumbers, InviteLink, StagedUserProfile } from '../../../state/connection/serverRequests';
import type { DoctorQrCode, PracticeInfo, PracticeInfoUpdate } from '../../../state/chronicPain/practiceInfo';
import type {
  Education,
  Profession,
  Publication,
  SentEducation,
  SentProfession,
} from '../../../state/experience/records';
import type { CityEntry, CountryEntry, LookupEntry, NamedOption, StateEntry } from '../../../state/lookups/actions';
import type { Paging } from '../../../state/paging';
import type { CheckInPending, CheckInStreak } from '../../../state/point/pointTypes';
import type * as ask from '../../../state/profile/serverRequests';
import type {
  AwardSummary,
  ProfileCompleteness,
  PublicationSummary,
  UserProfile,
} from '../../../state/profile/userProfile';
import type { SocialShare } from '../../../state/shares';
import type { NameByLanguage } from '../../translations/byLanguage';
import { account, get, getIfAny, set, tell, upload } from '../operations';
import { once, seen } from '../once';
import { intoChats, toFriends } from './sharing';

/**
 * Serves the uploads of papers: both certificate calls use 'identityPapers', and
 * `uploadServiceAuthData` uses 'practicePapers'. The two certificate calls share their parameter
 * and reply types as well, so a change to what is handled under 'identityPapers' has to suit both
 * paths. The import starts only when this function is called, so loading the endpoints does not
 * load that module.
 */
const peopleLooks = () => import('../arrived/people');
/**
 * Serves the four saves of a résumé: award, education, profession and publication, each under its
 * own name. The matching removals go through plain `set` and take only the id of the record, so
 * they never use this module. Each save may answer null instead of the stored record, and a caller
 * cannot count on getting the record back.
 */
const resumeLooks = () => import('../arrived/resume');
/**
 * Used by `profileCheckIn` alone. It names the same module as `looks` in the endpoints for points,
 * and since `import()` keeps one instance of a module, both loaders end up with the same one.
 * Renaming 'checkIn' there has to be followed here.
 */
const pointLooks = () => import('../arrived/points');

/**
 * Keys and paths often differ, so look up both: `getProfile` calls GetUserProfile,
 * `updateMyProfile` calls UpdateMyInfo and `updateUserType` calls SetMyUserType. In
 * `updateMyProfile` a field set to null is not sent and so clears nothing, whereas an empty text
 * is sent. `verifyUserPassword` has to stay a POST: as a GET the password would become part of the
 * URL, which `send` also hands to `failedCallBack` on failure. `getProfile` requires `mId`, while
 * `getProfileAndCompleteness` can go out without it.
 */
export const profile = {
  // Profile
  getUserInfoCompleteness: get<object, ProfileCompleteness>('/Profile/GetUserInfoCompleteness'),
  existFeaturedItems: get<{ mId: string }, ask.FeaturedKinds>('/Profile/ExistFeaturedItems'),
  getProfile: get<{ mId: string }, UserProfile>('/Profile/GetUserProfile'),
  getProfileAndCompleteness: get<{ mId?: string }, UserProfile & { Percent?: ProfileCompleteness }>(
    '/Profile/GetProfileAndCompleteness',
  ),
  getStagedUserProfile: get<{ Id: string }, StagedUserProfile>('/Profile/GetStagedUserProfile'),
  getServiceAuthSampleImgs: getIfAny<object, { Files?: ask.SamplePaper[] } | null>('/Profile/GetServiceAuthSampleImgs'),
  getMySendApplicationNum: get<object, { MySendApplicationNum?: number }>('/Profile/GetMySendApplicationNum'),
  getMyOtherGroups: get<object, OtherGroup[]>('/Profile/GetMyOtherGroups'),
  getMyOtherGroupsOutstandingNumbers: get<object, Record<string, number>>(
    '/Profile/GetMyOtherGroupsOutstandingNumbers',
  ),
  getMyPopouts: get('/Profile/GetMyPopouts'),
  getMyInviteeNumbers: get<object, InviteeNumbers>('/Profile/GetMyInviteeNumbers'),
  getMyInvitees: get<Paging, { Users?: Invitee[] }>('/Profile/GetMyInvitees'),
  getCheckInPending: get<object, CheckInPending>('/Profile/CheckInPending'),
  getCheckInStreakDays: get<object, CheckInStreak>('/Profile/GetCheckInStreakDays'),
  getPracticeInfo: get<object, PracticeInfo>('/Profile/GetPracticeInfo'),
  getMySignature: getIfAny<{ sId: string }, ask.Signature | null>('/Profile/GetMySignature'),
  getDoctorQrCode: get<object, DoctorQrCode>('/Profile/GetDoctorQrCode'),
  findUserToImport: get('/Profile/FindUserToImport', 'POST'),
  importMeFromStagedUser: set<{ StagedUserId: string }, UserProfile>('/Profile/ImportMeFromStagedUser'),
  suppressClaimAlert: set('/Profile/SuppressClaimAlert'),
  suppressVerifyAlert: set('/Profile/SuppressVerifyAlert'),
  requestAuthCodePhoneBind: tell<{ PhoneNumber: string }, Verification>('/Profile/RequestAuthCodePhoneBind'),
  thirdPartyBindPhone: account<PhoneBinding, BindReply>('/Profile/ThirdpartyBindPhone'),
  thirdPartyBindEmail: account<EmailBinding, BindReply>('/Profile/ThirdpartyBindEmail'),
  changeWechat: set('/Profile/ChangeWechat'),
  getLandingProfile: get<object, LoginResult>('/Profile/LandingProfile', 'POST'),
  updateMyProfile: set<Partial<UserProfile>, Partial<UserProfile> | null>('/Profile/UpdateMyInfo'),
  updateName: set<ask.NameChange, Partial<UserProfile> | null>('/Profile/UpdateMyName'),
  updateUserType: set<{ UserType: UserType; UserTypeNote?: string }, void>('/Profile/SetMyUserType'),
  UpdateMyAffiliation: set<ask.AffiliationChange, Partial<UserProfile> | null>('/Profile/UpdateMyAffiliation'),
  setMySchool: set('/Profile/SetMySchool'),
  setMyDegrees: set<{ MainDegree?: string; OtherDegrees?: NameByLanguage }, void>('/Profile/SetMyDegrees'),
  updateMyAppLanguage: tell<{ AppLanguage: string }, void>('/Profile/UpdateMyAppLanguage'),
  uploadMyCertificate: once<ask.IdentityPapers, ask.StoredPapers | null>(
    '/Profile/UploadMyCertificate',
    seen(peopleLooks, 'identityPapers'),
  ),
  uploadMyCertificateData: once<ask.IdentityPapers, ask.StoredPapers | null>(
    '/Profile/UploadMyCertificateData',
    seen(peopleLooks, 'identityPapers'),
  ),
  deleteMyCertificate: set('/Profile/DeleteMyCertificate'),
  setInAppStatus: tell<{ InApp: boolean }, void>('/Profile/SetInAppStatus'),
  verifyUserPassword: get<{ Password: string }, boolean>('/Profile/VerifyUserPassword', 'POST'),
  requestResetPasswordAuthCode: tell<object, Verification>('/Profile/RequestResetPasswordAuthCode'),
  shareProfileToChatSessions: intoChats<{ MemberId: string }>('/Profile/ShareToChatSessions'),
  shareProfileWithFriends: toFriends<{ MemberId: string }>('/Profile/ShareWithFriends'),
  saveMyExpertise: set<{ Expertise: string }, Pick<UserProfile, 'Expertise'> | null>('/Profile/SaveMyExpertise'),
  deleteMyExpertise: set<object, void>('/Profile/DeleteMyExpertise'),
  saveMyResearchArea: set<{ Area: string }, Pick<UserProfile, 'Area'> | null>('/Profile/SaveMyResearchArea'),
  deleteMyResearchArea: set<object, void>('/Profile/DeleteMyResearchArea'),
  uploadServiceAuthData: once<ask.PracticePapers & { SignatureId?: string }, ask.PracticePapers | null>(
    '/Profile/UploadServiceAuthData',
    seen(peopleLooks, 'practicePapers'),
  ),
  shareProfileSocial: tell<SocialShare & { MemberId: string }, void>('/Profile/ShareSocial'),
  getMyInviteUrl: get<object, InviteLink>('/Profile/GetMyInviteUrl', 'POST'),
  profileCheckIn: once<object, void>('/Profile/CheckIn', seen(pointLooks, 'checkIn')),
  updateMyPracticeInfo: set<PracticeInfoUpdate, PracticeInfo | null>('/Profile/UpdateMyPracticeInfo'),
  setSignature: set<{ SignatureFile: string }, ask.Signature | null>('/Profile/SetSignature'),
  setBlockPusher: set<{ BlockPusher: boolean }, void>('/Profile/SetBlockPusher'),
  uploadMyAvatar: upload<Pick<UserProfile, 'AvatarVersion'> | null>('/Profile/UploadMyAvatar'),
  uploadMyAvatarData: upload<Pick<UserProfile, 'AvatarVersion'> | null>('/Profile/UploadMyAvatarData'),

  // Award
  getUserAwards: get<ask.ResumeQuery, Award[]>('/Award/GetUserAwards'),
  getAwardSummary: get<{ uId?: string }, AwardSummary>('/Award/GetAwardSummary'),
  removeAward: set<{ AwardId: string }, void>('/Award/Remove'),
  saveAward: once<Award, Award | null>('/Award/Save', seen(resumeLooks, 'award')),

  // Experience
  getEduType: get<object, NamedOption[]>('/Experience/GetEducationTypes'),
  getUserEducations: get<ask.ResumeQuery, Education[]>('/Experience/GetUserEducations'),
  getUserProfessions: get<ask.ResumeQuery, Profession[]>('/Experience/GetUserProfessions'),
  getEducation: get('/Experience/GetEducation'),
  getProfession: get('/Experience/GetProfession'),
  saveEducation: once<SentEducation, Education | null>('/Experience/SaveEducation', seen(resumeLooks, 'education')),
  saveProfession: once<SentProfession, Profession | null>(
    '/Experience/SaveProfession',
    seen(resumeLooks, 'profession'),
  ),
  removeEducation: set<{ EducationId: string }, void>('/Experience/RemoveEducation'),
  removeProfession: set<{ ProfessionId: string }, void>('/Experience/RemoveProfession'),

  // Publication
  getUserPublications: get<ask.ResumeQuery, Publication[]>('/Publication/GetUserPublications'),
  getPublicationSummary: get<{ uId?: string }, PublicationSummary>('/Publication/GetPublicationSummary'),
  savePublication: once<Publication, Publication | null>('/Publication/Save', seen(resumeLooks, 'publication')),
  removePublication: set<{ PublicationId: string }, void>('/Publication/Remove'),

  // Geo
  getAllCountries: get<{ skip: number; take: number }, { Countries?: CountryEntry[]; Total?: number }>(
    '/Geo/GetAllCountries',
  ),
  getStatesByCountryCode: get<ask.StateQuery, { States?: StateEntry[]; Total?: number }>('/Geo/GetStatesByCountryCode'),
  getCities: get<ask.CityQuery, { Cities?: CityEntry[]; Total?: number }>('/Geo/GetCitiesByStateOrCountryCode'),

  // Specialty
  getSpecialties: get<object, LookupEntry[]>('/Specialty/GetSpecialties'),
  getSubSpecialties: get<{ sId: string }, LookupEntry[]>('/Specialty/GetSubSpecialties'),
  getSpecialtiesByName: get('/Specialty/GetSpecialtiesByName'),
};
