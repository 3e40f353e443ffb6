import type { OtherGroup, Verification } from '../../../state/accounts/actions';
import type { BindReply } from '../../../state/accounts/bindReply';
import type { LoginResult } from '../../../state/accounts/loginResult';
import type { EmailBinding, OldPasswordChange, PhoneBinding } from '../../../state/accounts/serverRequests';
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
import { get, post, renewing, uploadRequest } from '../http';

export const profile = {
  // Profile
  getUserInfoCompleteness: get<object, ProfileCompleteness | null>('/Profile/GetUserInfoCompleteness'),
  existFeaturedItems: get<{ mId: string }, ask.FeaturedKinds | null>('/Profile/ExistFeaturedItems'),
  getProfile: get<{ mId: string }, UserProfile>('/Profile/GetUserProfile'),
  getProfileAndCompleteness: get<{ mId?: string }, (UserProfile & { Percent?: ProfileCompleteness }) | null>(
    '/Profile/GetProfileAndCompleteness',
  ),
  getStagedUserProfile: get<{ Id: string }, StagedUserProfile | null>('/Profile/GetStagedUserProfile'),
  getServiceAuthSampleImgs: get<object, { Files?: ask.SamplePaper[] } | null>('/Profile/GetServiceAuthSampleImgs'),
  getMySendApplicationNum: get<object, { MySendApplicationNum?: number } | null>('/Profile/GetMySendApplicationNum'),
  getMyOtherGroups: get<object, OtherGroup[]>('/Profile/GetMyOtherGroups'),
  getMyOtherGroupsOutstandingNumbers: get<object, Record<string, number>>(
    '/Profile/GetMyOtherGroupsOutstandingNumbers',
  ),
  getMyPopouts: get('/Profile/GetMyPopouts'),
  getMyInviteeNumbers: get<object, InviteeNumbers | null>('/Profile/GetMyInviteeNumbers'),
  getMyInvitees: get<Paging, { Users?: Invitee[] } | null>('/Profile/GetMyInvitees'),
  getCheckInPending: get<object, CheckInPending | null>('/Profile/CheckInPending'),
  getCheckInStreakDays: get<object, CheckInStreak | null>('/Profile/GetCheckInStreakDays'),
  getPracticeInfo: get<object, PracticeInfo | null>('/Profile/GetPracticeInfo'),
  getMySignature: get<{ sId: string }, ask.Signature | null>('/Profile/GetMySignature'),
  getDoctorQrCode: get<object, DoctorQrCode | null>('/Profile/GetDoctorQrCode'),
  findUserToImport: post('/Profile/FindUserToImport'),
  importMeFromStagedUser: post('/Profile/ImportMeFromStagedUser'),
  suppressClaimAlert: post('/Profile/SuppressClaimAlert'),
  suppressVerifyAlert: post('/Profile/SuppressVerifyAlert'),
  requestAuthCodePhoneBind: post<{ PhoneNumber: string }, Verification>('/Profile/RequestAuthCodePhoneBind'),
  thirdPartyBindPhone: post<PhoneBinding, BindReply>('/Profile/ThirdpartyBindPhone'),
  thirdPartyBindEmail: post<EmailBinding, BindReply>('/Profile/ThirdpartyBindEmail'),
  changeWechat: post('/Profile/ChangeWechat'),
  getLandingProfile: post<object, LoginResult>('/Profile/LandingProfile'),
  updateMyProfile: post<Partial<UserProfile>, Partial<UserProfile> | null>('/Profile/UpdateMyInfo'),
  updateName: post<ask.NameChange, Partial<UserProfile> | null>('/Profile/UpdateMyName'),
  updateUserType: post('/Profile/SetMyUserType'),
  UpdateMyAffiliation: post<ask.AffiliationChange, Partial<UserProfile> | null>('/Profile/UpdateMyAffiliation'),
  setMySchool: post('/Profile/SetMySchool'),
  setMyDegrees: post<{ MainDegree?: string; OtherDegrees?: NameByLanguage }, void>('/Profile/SetMyDegrees'),
  updateMyAppLanguage: post<{ AppLanguage: string }, void>('/Profile/UpdateMyAppLanguage'),
  uploadMyCertificate: post('/Profile/UploadMyCertificate'),
  uploadMyCertificateData: post<{ fileNames: string[] }, { FileName?: string[] } | null>(
    '/Profile/UploadMyCertificateData',
  ),
  deleteMyCertificate: post('/Profile/DeleteMyCertificate'),
  setInAppStatus: post<{ InApp: boolean }, void>('/Profile/SetInAppStatus'),
  verifyUserPassword: post<{ Password: string }, boolean>('/Profile/VerifyUserPassword'),
  resetUserPassword: renewing(post<OldPasswordChange, LoginResult>('/Profile/ResetUserPassword')),
  requestResetPasswordAuthCode: post<object, Verification>('/Profile/RequestResetPasswordAuthCode'),
  shareProfileToChatSessions: post<{ MemberId: string; SessionIds: string[] }, void>('/Profile/ShareToChatSessions'),
  shareProfileWithFriends: post<{ MemberId: string; MemberIds: string[] }, void>('/Profile/ShareWithFriends'),
  saveMyExpertise: post<{ Expertise: string }, Pick<UserProfile, 'Expertise'> | null>('/Profile/SaveMyExpertise'),
  deleteMyExpertise: post<object, void>('/Profile/DeleteMyExpertise'),
  saveMyResearchArea: post<{ Area: string }, Pick<UserProfile, 'Area'> | null>('/Profile/SaveMyResearchArea'),
  deleteMyResearchArea: post<object, void>('/Profile/DeleteMyResearchArea'),
  uploadServiceAuthData: post<ask.PracticePapers & { SignatureId?: string }, ask.PracticePapers | null>(
    '/Profile/UploadServiceAuthData',
  ),
  shareProfileSocial: post<SocialShare & { MemberId: string }, void>('/Profile/ShareSocial'),
  getMyInviteUrl: post<object, InviteLink | null>('/Profile/GetMyInviteUrl'),
  profileCheckIn: post<object, void>('/Profile/CheckIn'),
  updateMyPracticeInfo: post<PracticeInfoUpdate, PracticeInfo | null>('/Profile/UpdateMyPracticeInfo'),
  setSignature: post<{ SignatureFile: string }, ask.Signature | null>('/Profile/SetSignature'),
  setBlockPusher: post<{ BlockPusher: boolean }, void>('/Profile/SetBlockPusher'),
  uploadMyAvatar: uploadRequest('/Profile/UploadMyAvatar'),
  uploadMyAvatarData: uploadRequest<Pick<UserProfile, 'AvatarVersion'> | null>('/Profile/UploadMyAvatarData'),

  // Award
  getUserAwards: get<ask.ResumeQuery, Award[] | null>('/Award/GetUserAwards'),
  getAwardSummary: get<{ uId?: string }, AwardSummary | null>('/Award/GetAwardSummary'),
  removeAward: post<{ AwardId: string }, void>('/Award/Remove'),
  saveAward: post<Award, Award | null>('/Award/Save'),

  // Experience
  getEduType: get<object, NamedOption[]>('/Experience/GetEducationTypes'),
  getUserEducations: get<ask.ResumeQuery, Education[] | null>('/Experience/GetUserEducations'),
  getUserProfessions: get<ask.ResumeQuery, Profession[] | null>('/Experience/GetUserProfessions'),
  getEducation: get('/Experience/GetEducation'),
  getProfession: get('/Experience/GetProfession'),
  saveEducation: post<SentEducation, Education | null>('/Experience/SaveEducation'),
  saveProfession: post<SentProfession, Profession | null>('/Experience/SaveProfession'),
  removeEducation: post<{ EducationId: string }, void>('/Experience/RemoveEducation'),
  removeProfession: post<{ ProfessionId: string }, void>('/Experience/RemoveProfession'),

  // Publication
  getUserPublications: get<ask.ResumeQuery, Publication[] | null>('/Publication/GetUserPublications'),
  getPublicationSummary: get<{ uId?: string }, PublicationSummary | null>('/Publication/GetPublicationSummary'),
  savePublication: post<Publication, Publication | null>('/Publication/Save'),
  removePublication: post<{ PublicationId: string }, void>('/Publication/Remove'),

  // Geo
  getAllCountries: get<{ skip: number; take: number }, { Countries?: CountryEntry[]; Total?: number }>(
    '/Geo/GetAllCountries',
  ),
  getStatesByCountryCode: get<ask.StateQuery, { States?: StateEntry[]; Total?: number } | null>(
    '/Geo/GetStatesByCountryCode',
  ),
  getCities: get<ask.CityQuery, { Cities?: CityEntry[]; Total?: number } | null>('/Geo/GetCitiesByStateOrCountryCode'),

  // Specialty
  getSpecialties: get<object, LookupEntry[]>('/Specialty/GetSpecialties'),
  getSubSpecialties: get<{ sId: string }, LookupEntry[]>('/Specialty/GetSubSpecialties'),
  getSpecialtiesByName: get('/Specialty/GetSpecialtiesByName'),
};
