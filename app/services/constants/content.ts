import type { ValueOf } from '../../utils/valueOf';

/** The kinds of rich text that the self-sizing web view styles. */
export const WEBVIEW_TYPE = {
  ARTICLE: 'article',
  MED_WORD: 'medWord',
  MEET_UP: 'meetUp',
  COURSE_INTRODUCTION: 'courseIntroduction',
  MEDICINE: 'medicine',
  USER_MANUAL: 'userManual',
} as const;
export type WebViewType = ValueOf<typeof WEBVIEW_TYPE>;

/** What a report is about. */
export const APP_REPORT_TYPE = { FEED: 'feed', COMMENT: 'comment', CHAT: 'chat' } as const;
export type AppReportType = ValueOf<typeof APP_REPORT_TYPE>;

/** The session type of a care chat. */
export const PATIENTTYPE = { CONSULATION: 'Consultation', FOLLOWUP: 'FollowUp' } as const;
export type CareSessionType = ValueOf<typeof PATIENTTYPE>;
