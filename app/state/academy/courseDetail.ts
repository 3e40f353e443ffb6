import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { CourseSummary } from './courseSummary';

/** The subtitles of a clip. */
export interface CourseCaption {
  Title?: string;
  Language?: string;
  /** SRT, TTML or VTT. */
  Type?: string;
  /** The subtitle file, in the folder of the films. */
  Uri?: string;
  /** The whole script as plain text. */
  Content?: string;
}

/** The courseware of a clip, a PDF in the folder of the courses' documents. */
export interface CourseAttachment {
  Uri?: string;
  /** In bytes. */
  FileSize?: number;
}

/** One clip of a course. */
export interface CourseFile {
  FileName: string;
  Title?: NameByLanguage;
  /** In seconds. */
  Length?: number;
  Caption?: CourseCaption;
  Attachment?: CourseAttachment;
}

/** A course as its own page shows it. */
export interface CourseDetail extends Omit<CourseSummary, 'Files'> {
  Files?: CourseFile[];
  /** The clip shown first; some records hold the number as text. */
  FileIndex?: number | string;
  HtmlContent?: NameByLanguage;
  /** For the share card. */
  Description?: NameByLanguage;
  /** Who teaches. */
  SubjectUser?: { MemberId?: string };
  LiveMeetingId?: string | number;
  HasPassword?: boolean;
  PasswordChecked?: boolean;
  BookmarkId?: string;
  PatientResourceBookmarkId?: string;
  CaptionNum?: number;
  AttachmentNum?: number;
  /** Whose first article tells how to get the missing permission. */
  RedirectTag?: string;
  /** Shown when there is no such article. */
  RequireToast?: string;
}

/** The counts of a course, as its page tells them to the lists that hold it. */
export type CourseView = Pick<CourseSummary, 'kqvId' | 'ViewCount'>;
export type CourseReservations = Pick<CourseSummary, 'kqvId' | 'SubscribeNumber'>;
