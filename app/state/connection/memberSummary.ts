import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { UserType } from './connectionEnums';

/** How the signed-in member and another one stand to each other. */
export interface Relationship {
  AreFriends?: boolean;
  FollowedByMe?: boolean;
  /** The signed-in member has asked to be friends, and waits. */
  RequesterPending?: boolean;
  /** The other one has asked, and waits; `RequestId` names the request. */
  RequesteedPending?: boolean;
  RequestId?: string;
}

/** A hospital department as a member's record names it. */
export interface MemberDepartment {
  kqvId?: string;
  Id?: string;
  Name?: NameByLanguage;
  /** The member heads it. */
  DepartmentHead?: boolean;
}

/** Where a member works or studies. A name that was typed has nothing else, and may be one text. */
interface MemberInstitution {
  Id?: string;
  Name?: NameByLanguage | string;
}

/** What the server tells of a member wherever one is shown: on cards, in lists, beside a comment. */
export interface MemberSummary extends Relationship {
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
  Affiliation?: MemberInstitution;
  Education?: MemberInstitution;
  Department?: MemberDepartment;
  SubDepartment?: MemberDepartment;
  SubSpecialties?: { Name?: NameByLanguage }[];
}

/** Friends, friend requests and rows of follow lists name the `MemberId` `Id`. */
export interface ListedMember extends MemberSummary {
  Id: string;
  /** Among people who are looked for: a friend of the signed-in member. */
  AlreadyFriend?: boolean;
}
export type FriendRequest = ListedMember & { RequestId: string };

/** A person whom the global search found: a member, or somebody who is known but has not joined. */
export interface FoundMember extends Omit<MemberSummary, 'MemberId'> {
  Id: string;
  Type: typeof UserType.Real | typeof UserType.Staged;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  District?: NameByLanguage;
}

/** How much a member is connected. */
export interface ConnectionSummary {
  FriendNum: number;
  /** Members who follow the member. */
  FollowerNum: number;
  /** Members, institutions and tags that the member follows. */
  FolloweeNum: number;
  /** What the member has posted and shared. */
  FeedItemNum: number;
}
