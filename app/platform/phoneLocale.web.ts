/** From the browser's language tag alone: number and calendar formats, which take long to find out, are not needed. */
export function phoneLocale(): { languageCode?: string | null; regionCode?: string | null } {
  const { language, region } = new Intl.Locale(navigator.language || 'en');
  return { languageCode: language, regionCode: region };
}
