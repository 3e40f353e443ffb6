import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { FollowUpStatus, PatientGender } from './careEnums';

/** Something that the system sends to the patient by itself. */
export interface FollowUpPlanEntry {
  EntityId?: string;
  /** One of `FOLLOW_UP_PLAN_ITEMS_TYPE`; an entry of another kind is not shown. */
  EntityType?: string;
  /** The hour of the day, 0 to 23. */
  Hour?: number;
  Day?: number;
  Title?: NameByLanguage;
  /** The cover of an article. */
  CoverImageFileName?: string;
  GroupId?: string;
  DateBucket?: string;
  /** The picture of a video, and its length in seconds. */
  PreviewFileName?: string;
  Length?: number;
  Text?: NameByLanguage | string;
}

export interface FollowUpPlanDay {
  Day?: number;
  /** Shown in place of the day where there is one. */
  Month?: number;
  PlanItems?: FollowUpPlanEntry[];
}

export interface FollowUpPlanTemplate {
  kqvId: string;
  Title?: NameByLanguage;
  /** With 16 and 17 the doctor also has to record the patient's number in the study. */
  TemplateCode?: number;
  /** How many patients are on it. */
  UserCount?: number;
  /** In the order of the plan: the day of the last one is the plan's length. */
  PlanItems?: FollowUpPlanEntry[];
  /** The same by day or month. Spelled as the server sends it. */
  PlantItemsByDays?: FollowUpPlanDay[];
}

/** A patient who is on a template. */
export interface FollowUpPlanPatient {
  PatientId: string;
  Name?: NameByLanguage;
  Gender?: PatientGender;
  /** In milliseconds since the epoch. */
  Birthdate?: number;
  PlanStatus?: FollowUpStatus;
  PlanCreatedDate?: number | string;
  /** From 0 to 1. */
  PlanCompletion?: number;
}
