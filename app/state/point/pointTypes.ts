import type { NameByLanguage } from '../../services/translations/byLanguage';

/** Something that earns points. */
export interface PointTask {
  /** What is to be done; the application knows where. */
  TaskName: string;
  Title?: NameByLanguage;
  Description?: NameByLanguage;
  Point: number;
  /** Still to be done. */
  Pending: boolean;
}

/** Whether today's check-in is still open. */
export interface CheckInPending {
  Pending: boolean;
}
export interface CheckInStreak {
  /** Days checked in within the current seven. */
  CycleDay: number;
  TotalDay: number;
}
export interface RewardTasks {
  DailyTasks?: PointTask[];
  BeginnerTasks?: PointTask[];
  UserCheckIn?: CheckInPending;
}

/** What points can buy. */
export interface GiftItem {
  kqvId: string;
  Name?: NameByLanguage;
  PointCost: number;
  PreviewFileName?: NameByLanguage;
}
export interface GiftOrder {
  kqvId: string;
  /** In milliseconds, as are all dates here, or as a text. */
  CreatedDate: number | string;
  StatusText?: NameByLanguage;
  ItemInfo?: Pick<GiftItem, 'Name' | 'PointCost'>;
}
export interface PointTransaction {
  kqvId: string;
  Note?: NameByLanguage;
  CreatedDate: number;
  /** Below zero when points were spent. */
  Quantity: number;
}

/** One level of a medal; the last two fields only once it has been earned. */
export interface MedalLevel {
  IconFileName: string;
  Title?: NameByLanguage;
  LastReceivedTime?: number;
  RecognitionIds?: string[];
}
/** A medal on a member's wall, at the level that was reached. */
export interface EarnedMedal {
  BadgeId: string;
  Name?: NameByLanguage;
  Level?: MedalLevel;
}
/** A medal that the member has yet to earn. */
export interface OpenMedal {
  kqvId: string;
  Name?: NameByLanguage;
  Levels?: MedalLevel[];
}
export interface MedalDetail {
  IsSelf: boolean;
  Badge?: { Name?: NameByLanguage; Levels?: MedalLevel[] };
}
