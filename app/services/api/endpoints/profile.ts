import type { OtherGroup, Verification } from '../../../state/accounts/actions';
import type { BindReply } from '../../../state/accounts/bindReply';
import type { LoginResult } from '../../../state/accounts/loginResult';
import type { EmailBinding, OldPasswordChange, PhoneBinding } from '../../../state/accounts/serverRequests';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { CountryEntry, LookupEntry, NamedOption } from '../../../state/lookups/actions';
import { get, post, uploadRequest } from '../http';

export const profile = {
  // Profile
  getUserInfoCompleteness: get('/Profile/GetUserInfoCompleteness'),
  existFeaturedItems: get('/Profile/ExistFeaturedItems'),
  getProfile: get<{ mId: string }, MemberSummary>('/Profile/GetUserProfile'),
  getProfileAndCompleteness: get('/Profile/GetProfileAndCompleteness'),
  getStagedUserProfile: get('/Profile/GetStagedUserProfile'),
  getServiceAuthSampleImgs: get('/Profile/GetServiceAuthSampleImgs'),
  getMySendApplicationNum: get('/Profile/GetMySendApplicationNum'),
  getMyOtherGroups: get<object, OtherGroup[]>('/Profile/GetMyOtherGroups'),
  getMyOtherGroupsOutstandingNumbers: get<object, Record<string, number>>(
    '/Profile/GetMyOtherGroupsOutstandingNumbers',
  ),
  getMyPopouts: get('/Profile/GetMyPopouts'),
  getMyInviteeNumbers: get('/Profile/GetMyInviteeNumbers'),
  getMyInvitees: get('/Profile/GetMyInvitees'),
  getCheckInPending: get('/Profile/CheckInPending'),
  getCheckInStreakDays: get('/Profile/GetCheckInStreakDays'),
  getPracticeInfo: get('/Profile/GetPracticeInfo'),
  getMySignature: get('/Profile/GetMySignature'),
  getDoctorQrCode: get('/Profile/GetDoctorQrCode'),
  findUserToImport: post('/Profile/FindUserToImport'),
  importMeFromStagedUser: post('/Profile/ImportMeFromStagedUser'),
  suppressClaimAlert: post('/Profile/SuppressClaimAlert'),
  suppressVerifyAlert: post('/Profile/SuppressVerifyAlert'),
  requestAuthCodePhoneBind: post<{ PhoneNumber: string }, Verification>('/Profile/RequestAuthCodePhoneBind'),
  thirdPartyBindPhone: post<PhoneBinding, BindReply>('/Profile/ThirdpartyBindPhone'),
  thirdPartyBindEmail: post<EmailBinding, BindReply>('/Profile/ThirdpartyBindEmail'),
  changeWechat: post('/Profile/ChangeWechat'),
  getLandingProfile: post<object, LoginResult>('/Profile/LandingProfile'),
  updateMyProfile: post('/Profile/UpdateMyInfo'),
  updateName: post('/Profile/UpdateMyName'),
  updateUserType: post('/Profile/SetMyUserType'),
  UpdateMyAffiliation: post('/Profile/UpdateMyAffiliation'),
  setMySchool: post('/Profile/SetMySchool'),
  setMyDegrees: post('/Profile/SetMyDegrees'),
  updateMyAppLanguage: post<{ AppLanguage: string }, void>('/Profile/UpdateMyAppLanguage'),
  uploadMyCertificate: post('/Profile/UploadMyCertificate'),
  uploadMyCertificateData: post('/Profile/UploadMyCertificateData'),
  deleteMyCertificate: post('/Profile/DeleteMyCertificate'),
  setInAppStatus: post<{ InApp: boolean }, void>('/Profile/SetInAppStatus'),
  verifyUserPassword: post<{ Password: string }, boolean>('/Profile/VerifyUserPassword'),
  resetUserPassword: post<OldPasswordChange, LoginResult>('/Profile/ResetUserPassword'),
  requestResetPasswordAuthCode: post<object, Verification>('/Profile/RequestResetPasswordAuthCode'),
  shareProfileToChatSessions: post('/Profile/ShareToChatSessions'),
  shareProfileWithFriends: post('/Profile/ShareWithFriends'),
  saveMyExpertise: post('/Profile/SaveMyExpertise'),
  deleteMyExpertise: post('/Profile/DeleteMyExpertise'),
  saveMyResearchArea: post('/Profile/SaveMyResearchArea'),
  deleteMyResearchArea: post('/Profile/DeleteMyResearchArea'),
  uploadServiceAuthData: post('/Profile/UploadServiceAuthData'),
  shareProfileSocial: post('/Profile/ShareSocial'),
  getMyInviteUrl: post('/Profile/GetMyInviteUrl'),
  profileCheckIn: post('/Profile/CheckIn'),
  updateMyPracticeInfo: post('/Profile/UpdateMyPracticeInfo'),
  setSignature: post('/Profile/SetSignature'),
  setBlockPusher: post<{ BlockPusher: boolean }, void>('/Profile/SetBlockPusher'),
  uploadMyAvatar: uploadRequest('/Profile/UploadMyAvatar'),
  uploadMyAvatarData: uploadRequest('/Profile/UploadMyAvatarData'),

  // Award
  getUserAwards: get('/Award/GetUserAwards'),
  getAwardSummary: get('/Award/GetAwardSummary'),
  removeAward: post('/Award/Remove'),
  saveAward: post('/Award/Save'),

  // Experience
  getEduType: get<object, NamedOption[]>('/Experience/GetEducationTypes'),
  getUserEducations: get('/Experience/GetUserEducations'),
  getUserProfessions: get('/Experience/GetUserProfessions'),
  getEducation: get('/Experience/GetEducation'),
  getProfession: get('/Experience/GetProfession'),
  saveEducation: post('/Experience/SaveEducation'),
  saveProfession: post('/Experience/SaveProfession'),
  removeEducation: post('/Experience/RemoveEducation'),
  removeProfession: post('/Experience/RemoveProfession'),

  // Publication
  getUserPublications: get('/Publication/GetUserPublications'),
  getPublicationSummary: get('/Publication/GetPublicationSummary'),
  savePublication: post('/Publication/Save'),
  removePublication: post('/Publication/Remove'),

  // Geo
  getAllCountries: get<{ skip: number; take: number }, { Countries?: CountryEntry[]; Total?: number }>(
    '/Geo/GetAllCountries',
  ),
  getStatesByCountryCode: get('/Geo/GetStatesByCountryCode'),
  getCities: get('/Geo/GetCitiesByStateOrCountryCode'),

  // Specialty
  getSpecialties: get<object, LookupEntry[]>('/Specialty/GetSpecialties'),
  getSubSpecialties: get<{ sId: string }, LookupEntry[]>('/Specialty/GetSubSpecialties'),
  getSpecialtiesByName: get('/Specialty/GetSpecialtiesByName'),
};
