import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { ValueOf } from '../../utils/valueOf';
import type { MemberSummary } from '../connection/memberSummary';

/** What a member is in the own hospital. Only an `Admin` may take colleagues out of it. */
export const ColleaguesType = {
  Admin: 'Admin',
  Regular: 'Regular',
  ExternalPhysician: 'ExternalPhysician',
  DepartmentHead: 'DepartmentHead',
} as const;
export type ColleaguesType = ValueOf<typeof ColleaguesType>;

export interface Colleague extends Omit<MemberSummary, 'UserStatus'> {
  /** Whether the identity is proved, one of `VerifyStatusEnums`. */
  Status?: string;
  Role?: ColleaguesType;
}

export interface DepartmentStatistics {
  kqvId: string;
  Name?: NameByLanguage;
  CountUser?: number;
  CountSubDepartment?: number;
}

export interface OffboardReason {
  /** "Other" asks for a note. */
  Type: string;
  DisplayText: NameByLanguage;
}
