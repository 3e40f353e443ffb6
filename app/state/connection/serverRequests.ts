import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { InstitutionSummary } from '../group/institution';
import type { Paging } from '../paging';
import type { ListedMember, MemberSummary } from './memberSummary';

/** Somebody's lists; without `mId` the signed-in member's own. `skip` 0 reads a list anew. */
export interface MemberQuery extends Paging {
  mId?: string;
}
export interface FriendsQuery extends MemberQuery {
  /** Only sent while something is searched for. */
  st?: string;
}

export interface FollowedMember extends ListedMember {
  FollowedByMe: boolean;
}

export interface FollowedInstitution {
  Id: string;
  Institution: InstitutionSummary;
  FollowedByMe: boolean;
}

/** An entry of the phone book, as it is sent to be matched. */
export interface PhoneContact {
  FullName: string;
  Number: string;
}
/** A member behind an entry of the phone book. */
export interface MatchedMember extends MemberSummary {
  ContactFullName?: string;
  /** A key of `ConnectionStatus`. */
  ConnectionStatus: string;
}
export interface MatchedContacts {
  Users?: MatchedMember[];
  NonUser?: { ContactFullName: string; PhoneNumber: string }[];
}

/** A person who is known but has not registered. */
export interface StagedUserProfile extends Omit<MemberSummary, 'Affiliation' | 'UserStatus'> {
  kqvId: string;
  Status?: string;
  Taxonomy1?: { Classification?: string };
  Affiliation?: string;
  Specialty?: { Name?: NameByLanguage | string };
  /** A text or a record by language. */
  Country?: NameByLanguage | string;
  State?: NameByLanguage;
  City?: NameByLanguage;
  District?: NameByLanguage;
}

/** The signed-in member's invitation, whose address is shared as it is. */
export interface InviteLink {
  VoucherId: string;
  Url: string;
}
export interface InviteeNumbers {
  Waiting: number;
  Total: number;
  Verified: number;
}
export interface Invitee {
  kqvId: string;
  MemberId: string;
  DisplayName?: NameByLanguage;
  AvatarVersion?: string;
  Status?: string;
  ServiceAuthStatus?: string;
  UserType?: string;
  CreatedDate?: number;
  Reminded?: boolean;
}
