import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { OtherGroup } from './actions';
import type { LoginResult } from './loginResult';

export interface UsersState {
  actionTokenId?: string | null;
  tokenType?: string | null;
  /** The number or address to which the last code went. */
  codeSentTo?: string;
  phoneNumber: string | null;
  lastTime: number | null;
  firstTime?: number | null;
  loginLoading: boolean;
  error: unknown;
  thirdPartyType: string;
  visitorUser?: LoginResult | null;

  token: string | null;
  username: string | null;
  blockPusher: boolean;
  fullName: string | null;
  displayName?: NameByLanguage | null;
  status: string | null;
  CurrentGroupName: string | null;
  CurrentGroupId: string | null;
  CurrentGroupLogoFilename: string | null;
  CurrentGroupLogoVersion: string | null;
  CurrentGroupClassification: string | null;
  learningEnabled: boolean | null;
  permissions: Record<string, boolean> | null;
  memberId: string | null;
  memberRoleInGroup?: string | null;
  userId: string | null;
  contactImported: boolean | null;
  IncompleteInfo: boolean;
  /** Who has registered and not gone on into the application yet. */
  newcomerId?: string | null;
  AvatarVersion: string | null;
  Identities: string[] | null;
  DisableAffiliationEdit?: boolean | null;
  patientCareEnabled?: boolean;

  unionId: string | null;
  openId: string | null;
  linkedIn: object | null;
  appleUser?: object;

  updUserName: string;
  updPassword: string;
  updCookies: string[] | '';
  updCookieCreateTime: number | null;
  updIsExpired: boolean;
  updResetLoading: boolean;
  zirEzoToken: string;
  zirEzoCreateTime: number | null;

  localSearchList: string[];
  updHistory: string[];
  savingUptodateSearch: boolean;

  myOtherGroups: OtherGroup[];
  myOtherGroupOutstandingNum: number | null;
  appState: boolean;
  appInReview: boolean;
}

export const initialState: UsersState = {
  actionTokenId: null,
  tokenType: null,
  phoneNumber: null,
  lastTime: null,
  firstTime: null,
  loginLoading: false,
  error: null,
  thirdPartyType: '',
  visitorUser: null,

  token: null,
  username: null,
  blockPusher: false,
  fullName: null,
  status: null,
  CurrentGroupName: null,
  CurrentGroupId: null,
  CurrentGroupLogoFilename: null,
  CurrentGroupLogoVersion: null,
  CurrentGroupClassification: null,
  learningEnabled: null,
  permissions: {},
  memberId: null,
  userId: null,
  contactImported: null,
  IncompleteInfo: false,
  AvatarVersion: null,
  Identities: [],

  unionId: null,
  openId: null,
  linkedIn: null,

  updUserName: '',
  updPassword: '',
  updCookies: '',
  updCookieCreateTime: null,
  updIsExpired: false,
  updResetLoading: false,
  zirEzoToken: '',
  zirEzoCreateTime: null,

  localSearchList: [],
  updHistory: [],
  savingUptodateSearch: false,

  myOtherGroups: [],
  myOtherGroupOutstandingNum: 0,
  appState: true,
  appInReview: true,
};

/** What the server says of a member who signs in, as the state keeps it. */
export const memberOf = (user: LoginResult) => {
  const { UserPersonal: personal, UserContext: context } = user;
  return {
    token: user.UserToken ?? null,
    username: user.UserName ?? null,
    blockPusher: Boolean(user.BlockPusher),
    fullName: personal?.FullName ?? null,
    displayName: personal?.DisplayName ?? null,
    status: user.Status ?? null,
    CurrentGroupName: context?.CurrentGroupName ?? null,
    CurrentGroupId: context?.CurrentGroupId ?? null,
    CurrentGroupLogoFilename: context?.CurrentGroupLogoFilename ?? null,
    CurrentGroupLogoVersion: context?.CurrentGroupLogoVersion ?? null,
    CurrentGroupClassification: context?.CurrentGroupClassification ?? null,
    learningEnabled: context?.LearningEnabled ?? null,
    permissions: context?.PermissionsHash ?? null,
    memberId: context?.MemberIdInGroup ?? null,
    memberRoleInGroup: context?.MemberRoleInGroup ?? null,
    userId: user.kqvId ?? null,
    contactImported: personal?.ContactImported ?? null,
    IncompleteInfo: Boolean(user.IncompleteInfo),
    AvatarVersion: user.AvatarVersion ?? null,
    Identities: user.Identities ?? null,
    DisableAffiliationEdit: context?.DisableAffiliationEdit ?? null,
    patientCareEnabled: Boolean(user.PatientCareEnabled),
  };
};
