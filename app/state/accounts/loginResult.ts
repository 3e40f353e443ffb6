import type { NameByLanguage } from '../../services/translations/byLanguage';

/** The server's record of a signed-in account, which every way of signing in ends with. */
export interface LoginResult {
  UserToken: string;
  UserName: string;
  IsVisitor?: boolean;
  RedirectName?: string;
  AppCountry?: string;
  kqvId?: string;
  Status?: string;
  IncompleteInfo?: boolean;
  AvatarVersion?: string;
  Identities?: string[];
  BlockPusher?: boolean;
  PatientCareEnabled?: boolean;
  WeChat?: { UnionId: string; OpenId: string };
  LinkedIn?: object;
  AppleSignIn?: object;
  UserPersonal?: { FullName?: string; DisplayName?: NameByLanguage; ContactImported?: boolean };
  UserContext?: {
    UptodateEnabled?: boolean;
    CurrentGroupClassification?: string;
    CurrentGroupId?: string;
    CurrentGroupName?: string;
    CurrentGroupLogoFilename?: string;
    CurrentGroupLogoVersion?: string;
    LearningEnabled?: boolean;
    PermissionsHash?: Record<string, boolean>;
    MemberIdInGroup?: string;
    MemberRoleInGroup?: string;
    DisableAffiliationEdit?: boolean;
    ShowResidency?: boolean;
  };
}

const withTexts = <Fields extends object>(record: Fields, names: (keyof Fields)[]) => {
  const sound = { ...record };
  for (const name of names) if (typeof sound[name] === 'object') delete sound[name];
  return sound;
};

/**
 * Removes fields that should be texts and are not. They decide which scenes open and go out with every request, and a
 * saved wrong value would cause trouble at every start.
 */
export const soundAccount = (reply: LoginResult): LoginResult => ({
  ...withTexts(reply, ['UserToken', 'UserName', 'RedirectName', 'AppCountry', 'kqvId', 'Status']),
  UserContext: reply.UserContext && withTexts(reply.UserContext, ['CurrentGroupClassification', 'CurrentGroupId']),
});
