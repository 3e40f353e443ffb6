import type { ValueOf } from '../../utils/valueOf';

/** Where a registration stands, kept in the session while it runs. */
export const UserStatus = {
  INIT: 'INIT',
  NEWUSER: 'NEWUSER',
  NEW_CHINA_USER: 'NEWCHINAUSER',
  PENDING: 'PENDING',
} as const;

export const LoginType = { AuthCode: 'AuthCode', Password: 'Password' } as const;

/** Stands where a member's type would, for the avatar of a visitor. */
export const VISITOR_TYPE = 'Visitor';

export const UserTypeEnums = {
  Physician: 'Physician',
  Student: 'Student',
  Pharmacist: 'Pharmacist',
  Recruiter: 'Recruiter',
  HospitalManagement: 'HospitalManagement',
  Other: 'Other',
} as const;
export type UserType = ValueOf<typeof UserTypeEnums>;

const userType = (Name: UserType, zh: string, en: string) => ({ Name, DisplayText: { zh, en } });

export const USER_TYPE = {
  Physician: userType('Physician', '医生', 'Physician'),
  Student: userType('Student', '医学生', 'Medical student'),
  Pharmacist: userType('Pharmacist', '药剂师', 'Pharmacist'),
  Recruiter: userType('Recruiter', '招聘人员', 'Recruiter'),
  HospitalManagement: userType('HospitalManagement', '医院行政管理人员', 'Hospital Management'),
  Other: userType('Other', '其他（例如：护士、检验师、研究员）', 'Other(e.g. nurse, researcher)'),
} as const;

const typeRow = <Key extends string>(type: UserType, key: Key) => ({ ...USER_TYPE[type].DisplayText, key, type });

export const UserTypeData = [
  typeRow('Physician', 'userInfo.doctor'),
  typeRow('Student', 'userInfo.medical_student'),
  typeRow('Pharmacist', 'userInfo.pharmacist'),
  typeRow('Recruiter', 'userInfo.recruiter'),
  typeRow('HospitalManagement', 'userInfo.hospital_management'),
  { ...typeRow('Other', 'userInfo.other'), zh: '其他', en: 'Other' },
] as const;

export const ModalType = { Hospital: 'hospital', Group: 'group', School: 'school' } as const;

export const VerifyStatusEnums = {
  Tentative: 'Tentative',
  UnVerified: 'UnVerified',
  Registered: 'Registered',
  PendingVerify: 'PendingVerify',
  Verified: 'Verified',
  Failed: 'Failed',
} as const;

export const VerifyStatus = {
  Registered: 'unverified',
  PendingVerify: 'pendingVerify',
  Verified: 'verified',
  Failed: 'verifyFailed',
} as const;

export const DeclineReasonEnums = { Other: { zh: '其他', en: 'Other' } } as const;

export const VerifyServiceAuthStatus = {
  Qualification: 'qualification',
  PracticLicense: 'practicLicense',
  TitleCertificate: 'titleCertificate',
  FrontView: 'frontViewFilenames',
} as const;

export const UploadAction = { Album: 'openPicker', Take_Photo: 'openCamera' } as const;

export const APIServerAction = {
  ThirdPartyBindPhone: 'ThirdPartyBindPhone',
  ThirdPartyBindEmail: 'ThirdPartyBindEmail',
} as const;

/** What a verification is for that the server opened when it sent a code. */
export const TokenType = {
  TentativeUserRegister: 'TentativeUserRegister',
  PhoneResetPassword: 'PhoneResetPassword',
  EmailRegisterConfirm: 'EmailRegisterConfirm',
  EmailResetPassword: 'EmailResetPassword',
  PhoneBind: 'PhoneBind',
  EmailBind: 'EmailBind',
} as const;

export const EducationTypeEnum = {
  Internship: 'Internship',
  Residency: 'Residency',
  ChiefResidency: 'ChiefResidency',
  Fellowship: 'Fellowship',
  School: 'School',
} as const;

export const EduTypeDisplayText = {
  Internship: { en: 'Internship', zh: '实习' },
  Residency: { en: 'Residency', zh: '住院医师培训' },
  ChiefResidency: { en: 'Chief Residency', zh: '总住院医师培训' },
  Fellowship: { en: 'Fellowship', zh: '专科医师培训' },
  School: { en: 'School', zh: '学校教育' },
} as const;

export const BindUserType = { Phone: 'Phone', Email: 'Email' } as const;

export const THIRD_PARTY_TYPE = { WeChat: 'WeChat', LinkedIn: 'LinkedIn', AppleSignIn: 'AppleSignIn' } as const;
export type ThirdPartyType = ValueOf<typeof THIRD_PARTY_TYPE>;

export const THIRD_PARTY_BOUND_LOGIN_ERROR = {
  WeChat: 'login.wechat_bound',
  LinkedIn: 'login.linkedin_bound',
  AppleSignIn: 'login.apple_id_bound',
} as const;
