import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';

/** What the server counts of a member's use of the clinical reference; the time is in minutes. */
export interface LearningCounts {
  SearchCounts?: number;
  ReadCounts?: number;
  TotalTime?: number;
}

/** The counts of one day; the day may lack leading zeros: "2026-12-5". */
export interface DailySummary extends LearningCounts {
  DateBucket: string;
}

export interface MonthlySummary extends LearningCounts {
  _id: { Year: number; Month: number };
}

/** A day's learning in the clinical reference that the member has not looked at yet. */
export interface PendingSummary {
  kqvId: string;
  /** The part of the colleagues that the member has overtaken, from 0 to 1. */
  Percentile: number;
  TotalTime: number;
}

/** A summary as its own page shows it: whose it is, and where that member stands. */
export interface ReadingSummary {
  UserId?: string;
  AvatarVersion?: string;
  DisplayName?: NameByLanguage;
  Percentile?: number;
}

/** A member's day against the targets, and what came together over the years. */
export interface LearningSummary extends LearningCounts {
  /** In percent. */
  Completion?: number;
  HitTarget?: boolean;
  StreakDayNumber?: number;
  /** In hours. */
  AllTimeTotalTime?: number;
  AllTimeSearchNumber?: number;
  AllTimeReadNumber?: number;
}

export interface SearchStatistic {
  SearchTerm: string;
  Count: number;
}

/** A member among those who learn, or among those who do not. */
export interface Learner extends MemberSummary {
  kqvId: string;
  TotalTime?: number;
  Standing?: number;
}

/** How many belong to an institution or a department, and how many of them learn. */
export interface LearningOverview {
  TraineeNumber?: number;
  UtdTraineeNumber?: number;
  LearnedNumberYesterday?: number;
  /** Signed. */
  ChangePercentage?: number;
}

export interface NationalOverview {
  GroupNumber?: number;
  TotalResidentNumber?: number;
  AllGroupAllTimeTotalTime?: number;
}
export interface ProvinceSummary {
  /** `icon` is the file name of its picture. */
  State?: NameByLanguage & { icon?: string };
  ProvinceGroupNumber?: number;
  ProvinceResidentNumber?: number;
}
export interface GroupStanding {
  kqvId: string;
  GroupName?: NameByLanguage;
  LogoFilename?: string;
  LogoVersion?: string;
  ResidentNumber?: number;
  AllTimeGroupTotalTime?: number;
}
