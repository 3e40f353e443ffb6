import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A course as every list of courses shows it. */
export interface CourseSummary {
  kqvId: string;
  Title?: NameByLanguage;
  PreviewFileName?: string;
  ViewCount?: number;
  /** Reservations of a live course. */
  SubscribeNumber?: number;
  /** The member has reserved a seat. In lists only what was reserved since they were read is known. */
  IsSubscribed?: boolean;
  /** Its clips. */
  Files?: object[];
  BroadCastType?: string;
  /** In milliseconds since the epoch. */
  LiveStartDate?: number;
  LiveEndDate?: number;
  Protected?: boolean;
  RequirePermission?: string;
}
