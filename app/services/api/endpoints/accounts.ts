import type { EmailVerification, Verification } from '../../../state/accounts/actions';
import type { LoginResult } from '../../../state/accounts/loginResult';
import type * as request from '../../../state/accounts/serverRequests';
import type { NamedOption } from '../../../state/lookups/actions';
import type { NameByLanguage } from '../../translations/byLanguage';
import { get, post, renewing } from '../http';

export const accounts = {
  // User
  getCode: get<object, { AuthCode: string }[]>('/User/DevTest'),
  getChinaMainDegrees: get<object, NamedOption[] | null>('/User/GetChinaMainDegrees'),
  getUSAMainDegrees: get<object, NamedOption[] | null>('/User/GetUSAMainDegrees'),
  getAchievementLabel: get<object, Record<string, NameByLanguage>>('/User/GetAchievementLabel'),
  getUserExists: get('/User/UserExists'),
  getPositions: get<object, NameByLanguage[]>('/User/GetPositionOptions'),
  getTitleOptions: get<object, NameByLanguage[]>('/User/GetTitleOptions'),
  getChinaDegrees: get<object, NameByLanguage[]>('/User/GetChinaDegrees'),
  getUSADegrees: get<object, NameByLanguage[]>('/User/GetUSADegrees'),
  getEnquiryAssistant: get<object, { AssistantMemberId?: string; AssistantName?: NameByLanguage } | null>(
    '/User/GetEnquiryAssistant',
  ),
  signin: post<request.PasswordSignIn, LoginResult>('/User/Login'),
  visitorSignin: post<request.VisitorSignIn, LoginResult>('/User/VisitorLogin'),
  logout: post('/User/Logout'),
  forbidUser: post<{ UserId: string }, void>('/User/ForbidUser'),
  authCode: post('/User/ReqSelfRegByPhone'),
  requestAuthCode: post('/User/RequestAuthCode'),
  requestAuthCodeV2: post<{ PhoneNumber: string; Code?: string }, Verification>('/User/RequestAuthCodeV2'),
  getImgAuthCode: post<{ PhoneNumber: string }, { data: string }>('/User/GetImgAuthCode'),
  reqSelfRegByPhone: post<{ PhoneNumber: string }, Verification>('/User/ReqSelfRegByPhone'),
  regWithCode: post('/User/RegisterWithAuthCode'),
  verifyActionToken: post<{ ActionTokenId?: string | null; AuthCode: string }, unknown>('/User/VerifyActionToken'),
  createNewUserByEmail: post<{ Email: string }, EmailVerification>('/User/CreateNewUserByEmail'),
  setPassword: renewing(post<request.PasswordChange, LoginResult>('/User/SetPassword')),
  requestAuthCodeByEmail: post<{ Email: string }, EmailVerification>('/User/RequestAuthCodeByEmail'),
  emailResetPassword: renewing(post<request.PasswordChange, LoginResult>('/User/ResetPassword')),
  loginByAuthCode: post<request.CodeSignIn, LoginResult>('/User/LoginByAuthCode'),
  loginOrRegisterByPhone: post<request.PhoneSignIn, LoginResult>('/User/LoginOrRegisterByPhone'),
  loginOrRegisterByEmail: post<request.EmailSignIn, LoginResult>('/User/LoginOrRegisterByEmail'),
  registerNewUser: post<request.Registration, LoginResult>('/User/RegisterNewUser'),
  registerUserByActionTokenId: post('/User/RegisterUserByActionTokenId'),
  wechatLogin: post<object, LoginResult>('/User/WechatLogin'),
  onePassLogin: post<request.OnePassSignIn, LoginResult>('/User/OnePassLogin'),
  linkedInLogin: post<object, LoginResult>('/User/LinkedInLogin'),
  appleLogin: post<object, LoginResult>('/User/AppleLogin'),
  findUser: post('/User/FindUser'),
  getUser: post('/User/GetUser'),
  resendRegisterConfirmEmail: post<{ UserName: string }, void>('/User/ResendRegisterConfirmEmail'),

  // PubClient
  getVersionStatus: get<request.VersionQuery, request.VersionStatus>('/PubClient/CheckStatus'),

  // PubNotification
  exception: post<request.CrashReport, void>('/PubNotification/HalvoraException'),

  // AppFeedback
  submitAppFeedback: post<request.AppFeedback, void>('/AppFeedback/SubmitFeedback'),
};
