import type { UserProfile } from '../../app/state/profile/userProfile';
import { type Account, accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';

/** What a member has told on the own profile. */
export interface About extends Omit<UserProfile, 'UserId' | 'MemberId' | 'DisplayName' | 'Status'> {
  Gender?: string;
}

/** What others see of an account wherever the member is shown. */
export const memberSummary = ({ id, profile, about = {} }: Account) => ({
  kqvId: id,
  UserId: id,
  MemberId: id,
  DisplayName: profile.UserPersonal?.DisplayName,
  UserType: about.UserType,
  UserStatus: profile.Status,
  AvatarId: id,
  AvatarVersion: profile.AvatarVersion,
  Identities: about.Identities,
  Position: about.Position,
  Affiliation: about.Affiliation,
  Education: about.Education,
  Department: about.Department,
  SubDepartment: about.SubDepartment,
  SubSpecialties: Array.isArray(about.SubSpecialties) ? about.SubSpecialties : [],
  Country: about.Country,
  State: about.State,
  City: about.City,
});
export type Member = ReturnType<typeof memberSummary>;

export const summaryOf = (id: string | undefined) => {
  const account = accounts.get(id);
  return account && memberSummary(account);
};

export const nameOfMember = (id: string | undefined) => accounts.get(id)?.profile.UserPersonal?.DisplayName;

/** Visitors, and accounts that have no name yet, are shown to nobody. */
export const isShown = ({ profile }: Account) => !profile.IsVisitor && Boolean(profile.UserPersonal?.DisplayName);

export const memberIsGone = () => new Refusal('This member does not exist any more.', '该用户已不存在。');

export function theMember(id: string | undefined) {
  const account = accounts.get(id);
  if (!account) throw memberIsGone();
  return account;
}

export const isExpert = (account: Account | undefined) => account?.about?.Identities?.[0]?.Type === 'Expert';
