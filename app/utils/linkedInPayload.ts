import { Language } from '../services/constants/locale';

interface LocalizedName {
  localized?: Record<string, string>;
  preferredLocale?: { language?: string; country?: string };
}

export interface LinkedInProfile {
  id: string;
  firstName?: LocalizedName;
  lastName?: LocalizedName;
  profilePicture?: { 'displayImage~'?: { elements?: { identifiers?: { identifier?: string }[] }[] } };
}

const textOf = (name?: LocalizedName) =>
  name?.localized?.[`${name.preferredLocale?.language}_${name.preferredLocale?.country}`];

function pictureOf({ profilePicture }: LinkedInProfile) {
  const sizes = profilePicture?.['displayImage~']?.elements ?? [];
  if (!Array.isArray(sizes)) return undefined;
  return sizes[sizes.length > 1 ? 2 : 0]?.identifiers?.[0]?.identifier ?? '';
}

/** What a LinkedIn profile adds to the sign-in request. */
export function getPayloadByLinkedIn(profile: LinkedInProfile) {
  const { id: Id, firstName, lastName } = profile;
  const isChinese = (firstName?.preferredLocale?.language ?? Language.ZH) === Language.ZH;
  const names = isChinese
    ? { FirstNameZh: textOf(firstName), LastNameZh: textOf(lastName) }
    : { FirstNameEn: textOf(firstName), LastNameEn: textOf(lastName) };
  return { ...names, Id, IconUrl: pictureOf(profile) };
}
