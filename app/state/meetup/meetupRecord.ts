import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';

/** A conference that members may follow. */
export interface Meetup {
  kqvId: string;
  /** In the one language in which it was written. */
  Title?: string;
  StartDate?: string | number;
  EndDate?: string | number;
  /** It has times of day, and not only days. */
  HourMinuteSelected?: boolean;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  /** Collects what is written about it afterwards. */
  MainTag?: { TagId?: string };
  HtmlContent?: string;
  IncludeAllDepartments?: boolean;
  FollowNumber?: number;
  Followers?: MemberSummary[];
}

/** A department that meetups are meant for. */
export interface MeetupDepartment {
  kqvId: string;
  Name?: NameByLanguage;
}
