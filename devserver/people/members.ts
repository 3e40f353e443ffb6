import type { MemberSummary } from '../../app/state/connection/memberSummary';
import type { InstitutionSummary } from '../../app/state/group/institution';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { type Account, accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';

/** What a member tells of the own work, in the fields that the application reads. */
export interface About
  extends
    Pick<
      MemberSummary,
      'UserType' | 'Identities' | 'Position' | 'Affiliation' | 'Education' | 'SubDepartment' | 'SubSpecialties'
    >,
    Pick<InstitutionSummary, 'Country' | 'State' | 'City'> {
  Gender?: string;
  Department?: { Name?: NameByLanguage };
}

/** What others see of an account wherever the member is shown. */
export const memberSummary = ({ id, profile, about }: Account) => ({
  ...about,
  kqvId: id,
  UserId: id,
  MemberId: id,
  DisplayName: profile.UserPersonal?.DisplayName,
  UserStatus: profile.Status,
  AvatarId: id,
  AvatarVersion: profile.AvatarVersion,
});
export type Member = ReturnType<typeof memberSummary>;

export const summaryOf = (id: string | undefined) => {
  const account = accounts.get(id);
  return account && memberSummary(account);
};

export const nameOfMember = (id: string | undefined) => accounts.get(id)?.profile.UserPersonal?.DisplayName;

/** Visitors, and accounts that have no name yet, are shown to nobody. */
export const isShown = ({ profile }: Account) => !profile.IsVisitor && Boolean(profile.UserPersonal?.DisplayName);

export function theMember(id: string | undefined) {
  const account = accounts.get(id);
  if (!account) throw new Refusal('This member does not exist any more.');
  return account;
}

export const isExpert = (account: Account | undefined) => account?.about?.Identities?.[0]?.Type === 'Expert';
