import { getLocales } from 'expo-localization';

/** The language and region that the phone is set to. */
export const phoneLocale = (): { languageCode?: string | null; regionCode?: string | null } => getLocales()[0] ?? {};
