import type { NameByLanguage } from '../../services/translations/byLanguage';

/** What the server tells of an institution or association wherever one is shown. */
export interface InstitutionSummary {
  Id: string;
  Name?: NameByLanguage;
  LogoFilename?: string;
  LogoVersion?: string;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  District?: NameByLanguage;
}

/** The same as suggestions name it. */
export interface SuggestedInstitution extends Omit<InstitutionSummary, 'Id'> {
  kqvId: string;
  GroupName?: NameByLanguage;
}
