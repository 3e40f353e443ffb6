/**
 * From the browser's language tag alone: number and calendar formats, which take long to find out, are not needed. A tag
 * without a region, such as "zh", stands for where most speak the language.
 */
export function phoneLocale(): { languageCode?: string | null; regionCode?: string | null } {
  // Some Linux systems add to it: "en-US@posix".
  const named = new Intl.Locale(navigator.language?.split('@')[0] || 'en');
  // The first screen waits for this, and browsers take long to work out a missing region.
  const { language, region } = named.region ? named : named.maximize();
  return { languageCode: language, regionCode: region };
}
