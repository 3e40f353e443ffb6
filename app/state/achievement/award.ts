import type { NameByLanguage } from '../../services/translations/byLanguage';

/** An honour or award of a member. */
export interface Award {
  /** Missing until the server has stored it. */
  kqvId?: string;
  AwardName?: string;
  AwardInstitution?: string | NameByLanguage;
  Info?: string | NameByLanguage;
  /** In milliseconds. */
  AwardDate?: number | null;
}
