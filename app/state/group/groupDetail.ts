import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';
import type { NamedOption } from '../lookups/actions';
import type { ApplicationMemberStatusName } from './groupConstants';
import type { InstitutionSummary, SuggestedInstitution } from './institution';

/** A picture or film of an institution. */
export interface SceneryFile {
  Filename: string;
  /** One of `SCENERY_TYPE`; where only one kind can stand it is missing. */
  FileType?: string;
}

/** What the signed-in member may do on the page of an institution. */
export interface CanDoList {
  /** Speak in its name and look after the page. */
  Maintain?: boolean;
  /** Ask to become the one who does. */
  Claim?: boolean;
  /** The same, but the member has to be verified first. */
  NeedVerify?: boolean;
  /** Ask to become a member of the association. */
  Join?: boolean;
}

/** An institution as its own page shows it. */
export interface GroupDetail extends SuggestedInstitution {
  Intro?: NameByLanguage;
  Website?: string;
  EstYear?: number | string;
  EmployeeSize?: NamedOption;
  ImageFiles?: SceneryFile[];
  VideoFiles?: SceneryFile[];
  /** Pictures and films in one order. */
  Files?: SceneryFile[];
  Ranking?: number;
  /** "Hospital" or "Education". */
  RankingType?: string;
  CountMembers?: number;
  IsGroupMember?: boolean;
  /** The member's application to join has not been answered. */
  IsPendingMember?: boolean;
  OpportunityNumber?: number;
  FeedItemNumber?: number;
  FollowingGroup?: boolean;
  FollowerNumber?: number;
  BusinessType?: string;
  Classification?: string;
  CanDoList?: CanDoList;
}

/** An institution to which the member belongs. */
export interface OwnInstitution extends SuggestedInstitution {
  /** The member looks after its page. */
  IsModerator?: boolean;
}
export interface UserInstitutions {
  /** Where the member works; empty without one. */
  Institution: Partial<OwnInstitution>;
  Associations: OwnInstitution[];
  OpenCustomers?: OwnInstitution[];
}

/** A member of an institution, or somebody who may look after its page. */
export interface GroupMember extends MemberSummary {
  /** The same as `MemberId`. */
  PubMemberId?: string;
  IsModerator?: boolean;
  /** One of `ConnectionStatusEnums`. */
  ConnectionStatus?: string;
  AlreadyFriend?: boolean;
}

/** An application to join an association. */
export interface JoinApplication {
  kqvId: string;
  Status?: ApplicationMemberStatusName;
  CreatedDate?: string;
  Petitioners?: MemberSummary[];
}

/** What the editor of an institution's page sends. */
export interface GroupChanges extends Pick<InstitutionSummary, 'Id' | 'Name' | 'Country' | 'State' | 'City'> {
  RepGroupId: string;
  EstYear?: string;
  Website?: string;
  /** The name of the size. */
  EmployeeSize?: string;
  selectEmployeeSize?: Partial<NamedOption>;
  /** In the language in which it was edited; the other one stays. */
  Intro?: NameByLanguage;
}

/** An institution in the ranking of its kind. */
export interface RankedInstitution extends Omit<SuggestedInstitution, 'kqvId' | 'Name'> {
  GroupId: string;
  Ranking?: number;
}
