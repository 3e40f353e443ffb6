import type { NameByLanguage } from '../../services/translations/byLanguage';

/** What the server tells of a member wherever one is shown: on cards, in lists, beside a comment. */
export interface MemberSummary {
  UserId: string;
  /** Opens the member's profile. */
  MemberId: string;
  DisplayName?: NameByLanguage;
  UserType?: string;
  UserStatus?: string;
  AvatarId?: string;
  AvatarVersion?: string;
  /** A first label of type "Expert" marks a key opinion leader. */
  Identities?: { Type: string; IconFileName?: string }[];
  Position?: NameByLanguage;
  Affiliation?: { Id?: string; Name?: NameByLanguage };
  Education?: { Id?: string; Name?: NameByLanguage };
  Department?: { Name?: NameByLanguage };
  SubDepartment?: { Name?: NameByLanguage };
  SubSpecialties?: { Name?: NameByLanguage }[];
  FollowedByMe?: boolean;
}

/** A person whom the global search found: a member, or somebody who is known but has not joined. */
export interface FoundMember extends Omit<MemberSummary, 'MemberId'> {
  Id: string;
  Type: 'Real' | 'Staged';
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  District?: NameByLanguage;
}
