/**
 * From the browser's language tag alone: number and calendar formats, which take long to find out, are not needed. A tag
 * without a region, such as "zh", stands for where most speak the language.
 */
export function phoneLocale(): { languageCode?: string | null; regionCode?: string | null } {
  const { language, region } = new Intl.Locale(navigator.language || 'en').maximize();
  return { languageCode: language, regionCode: region };
}
