import { Platform } from 'react-native';
import { config } from '../../services/config';

/** The kinds of reminders and summaries. */
export const UTDType = { MissedUpToDate: 'MissedUpToDate', UpToDate: 'UpToDate' } as const;
export const UTD = 'UpToDate';
export const UTDParams = { LearnUTD: { ContentType: UTD } } as const;
export const UTDRouter = { Summary: 'utdSummary' } as const;
export const TODAY = '今天';

/** Where the clinical reference's site is: every address of it begins with this. */
export const search_domain = config.referenceSite;
export const search_auto_complete_url = 'services/app/contents/search/autocomplete/json';
export const search_list = 'services/app/contents/search/2/json';
/** What the site calls the application's languages. */
export const languageCode = { en: 'en-US', zh: 'zh-Hans' } as const;
export const languageType = [languageCode.en, languageCode.zh] as const;
/**
 * Whether the application can fill in the site's sign-in form. In a browser nothing of ours reaches it: there a member
 * can only switch off the sign-in by hand, if it was on already.
 */
export const HAS_MANUAL_LOGIN = Platform.OS !== 'web';
/** The site cannot take these in a search term. */
export const utdRegExp = /[&/]/g;

/** Whom the results of a search are for. */
export const PRIORITY_TYPE = { ALL: 'all', ADULT: 'adult', PEDIATRIC: 'pediatric', PATIENT: 'patient' } as const;
export const PRIORITY_SP_TYPE = { ALL: 0, ADULT: 1, PEDIATRIC: 2, PATIENT: 3 } as const;

/** A credential that is younger than six hours is still good. */
export const UPTODATE_COOKIE_FETCH_INTERVAL = 6 * 3_600_000;

export const FEATURE_URL_LIST = {
  CONTENTS: `${search_domain}/contents/zh-Hans/table-of-contents`,
  DRUG_INTERACTIONS: `${search_domain}/drug-interactions/?&redirect=true#di-druglist`,
  CALCULATORS: `${search_domain}/contents/zh-Hans/table-of-contents/calculators`,
} as const;

export const UTD_LOGIN_TYPE = { CLIENT_LOGIN: 'ClientLogin', SERVER_LOGIN: 'ServerLogin' } as const;
