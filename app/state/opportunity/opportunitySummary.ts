import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { InstitutionSummary } from '../group/institution';

/** An opportunity as every list of opportunities shows it. */
export interface OpportunitySummary {
  kqvId: string;
  Title?: string;
  TitleLang?: string;
  Type?: { Name: string };
  Institution?: InstitutionSummary;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  StartDate?: string;
  EndDate?: string;
  NumberWanted?: number;
  NumberFulfilled?: number;
  /** In days. */
  Duration?: number;
}
