import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A clinical guideline as every list of guidelines shows it. */
export interface GuideSummary {
  kqvId: string;
  Title?: NameByLanguage | string;
  /** The body that issued it. */
  Setter?: NameByLanguage | string;
  PublishDate?: string;
}
