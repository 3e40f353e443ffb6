import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { ValueOf } from '../../utils/valueOf';

export const BellAlertStatus = { New: 'New', Viewed: 'Viewed', Archived: 'Archived' } as const;

/** What an alert, a bookmark or a report is about. */
export const EntityType = {
  Application: 'Application',
  FeedItem: 'FeedItem',
  User: 'User',
  Permission: 'Permission',
  Group: 'Group',
  Opportunity: 'Opportunity',
  System: 'System',
  UpToDate: 'UpToDate',
  RemindLearnUpToDate: 'RemindLearnUpToDate',
  SummaryLearnUpToDate: 'SummaryLearnUpToDate',
  Course: 'Course',
  Guide: 'Guide',
  Comment: 'Comment',
  MedWord: 'MedWord',
  Subscription: 'Subscription',
  BroadCast: 'BroadCast',
} as const;
export type EntityType = ValueOf<typeof EntityType>;

export interface AlertSender {
  UserId?: string;
  MemberId?: string;
  AvatarVersion?: string | number;
  UserStatus?: string;
  Institution?: { Id?: string; LogoFilename?: string; LogoVersion?: string | number };
}

/** The server's record of an event that the member is told about. */
export interface BellAlert {
  kqvId: string;
  Status: ValueOf<typeof BellAlertStatus>;
  EntityType: string;
  EntityId?: string;
  /** The kind of event, in the words of the pushes. */
  NotificationTypeName?: string;
  /** What stands behind an alert that an editor has set off. */
  TriggerId?: string;
  Content?: NameByLanguage;
  Note?: string;
  PreviewTitle?: string;
  /** The picture's file, in a folder of the other two. */
  PreviewPictureName?: string;
  GroupId?: string;
  DateBucket?: string;
  CreatedDate?: string;
  ModifiedDate?: string;
  LatestSender?: AlertSender;
  Senders?: AlertSender[];
  SubscribableTagId?: string;
  /** Stands for a whole group of alerts of one kind. */
  folded?: boolean;
}
