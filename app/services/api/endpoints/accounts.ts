import type { EmailVerification, Verification } from '../../../state/accounts/actions';
import type { LoginResult } from '../../../state/accounts/loginResult';
import type * as request from '../../../state/accounts/serverRequests';
import type { NamedOption } from '../../../state/lookups/actions';
import type { NameByLanguage } from '../../translations/byLanguage';
import { send } from '../http';
import { account, get, tell } from '../operations';
import { newPassword } from '../newPassword';
import { nowhere, once } from '../once';

const SIGN_IN = '/User/Login';

/** Without the present token, which a changed password has ended. */
const signInAnew = ({ UserName, Password1: Password, DeviceId, DeviceType }: request.NewPasswordOf) =>
  send('POST', SIGN_IN, { UserName, Password, DeviceId, DeviceType }, { token: null }) as Promise<LoginResult>;
/** Every way to set a password, which then signs in. */
const settingPassword = <Params extends request.NewPasswordOf>(path: string) =>
  newPassword<Params, LoginResult>(path, signInAnew);

export const accounts = {
  // User
  getCode: get<object, { AuthCode: string }[]>('/User/DevTest'),
  getChinaMainDegrees: get<object, NamedOption[]>('/User/GetChinaMainDegrees'),
  getUSAMainDegrees: get<object, NamedOption[]>('/User/GetUSAMainDegrees'),
  getAchievementLabel: get<object, Record<string, NameByLanguage>>('/User/GetAchievementLabel'),
  getUserExists: get('/User/UserExists'),
  getPositions: get<object, NameByLanguage[]>('/User/GetPositionOptions'),
  getTitleOptions: get<object, NameByLanguage[]>('/User/GetTitleOptions'),
  getChinaDegrees: get<object, NameByLanguage[]>('/User/GetChinaDegrees'),
  getUSADegrees: get<object, NameByLanguage[]>('/User/GetUSADegrees'),
  getEnquiryAssistant: get<object, { AssistantMemberId?: string; AssistantName?: NameByLanguage }>(
    '/User/GetEnquiryAssistant',
  ),
  signin: account<request.PasswordSignIn, LoginResult>(SIGN_IN),
  visitorSignin: account<request.VisitorSignIn, LoginResult>('/User/VisitorLogin'),
  logout: account('/User/Logout'),
  forbidUser: account<{ UserId: string }, void>('/User/ForbidUser'),
  authCode: tell('/User/ReqSelfRegByPhone'),
  requestAuthCode: tell('/User/RequestAuthCode'),
  requestAuthCodeV2: tell<{ PhoneNumber: string; Code?: string }, Verification>('/User/RequestAuthCodeV2'),
  /** Each call draws another picture, and only the letters of the newest one count. */
  getImgAuthCode: get<{ PhoneNumber: string }, { data: string }>('/User/GetImgAuthCode', 'POST'),
  reqSelfRegByPhone: tell<{ PhoneNumber: string }, Verification>('/User/ReqSelfRegByPhone'),
  regWithCode: account('/User/RegisterWithAuthCode'),
  verifyActionToken: tell<{ ActionTokenId?: string | null; AuthCode: string }, unknown>('/User/VerifyActionToken'),
  createNewUserByEmail: tell<{ Email: string }, EmailVerification>('/User/CreateNewUserByEmail'),
  setPassword: settingPassword<request.PasswordChange>('/User/SetPassword'),
  requestAuthCodeByEmail: tell<{ Email: string }, EmailVerification>('/User/RequestAuthCodeByEmail'),
  emailResetPassword: settingPassword<request.PasswordChange>('/User/ResetPassword'),
  loginByAuthCode: account<request.CodeSignIn, LoginResult>('/User/LoginByAuthCode'),
  loginOrRegisterByPhone: account<request.PhoneSignIn, LoginResult>('/User/LoginOrRegisterByPhone'),
  loginOrRegisterByEmail: account<request.EmailSignIn, LoginResult>('/User/LoginOrRegisterByEmail'),
  resetUserPassword: settingPassword<request.OldPasswordChange>('/Profile/ResetUserPassword'),
  registerNewUser: settingPassword<request.Registration>('/User/RegisterNewUser'),
  registerUserByActionTokenId: account('/User/RegisterUserByActionTokenId'),
  wechatLogin: account<object, LoginResult>('/User/WechatLogin'),
  onePassLogin: account<request.OnePassSignIn, LoginResult>('/User/OnePassLogin'),
  linkedInLogin: account<object, LoginResult>('/User/LinkedInLogin'),
  appleLogin: account<object, LoginResult>('/User/AppleLogin'),
  findUser: get('/User/FindUser', 'POST'),
  getUser: get('/User/GetUser', 'POST'),
  resendRegisterConfirmEmail: tell<{ UserName: string }, void>('/User/ResendRegisterConfirmEmail'),

  // PubClient
  getVersionStatus: get<request.VersionQuery, request.VersionStatus>('/PubClient/CheckStatus'),

  // PubNotification
  exception: tell<request.CrashReport, void>('/PubNotification/HalvoraException'),

  // AppFeedback
  submitAppFeedback: once<request.AppFeedback, void>('/AppFeedback/SubmitFeedback', nowhere),
};
