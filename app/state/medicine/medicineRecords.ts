import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A class of the medicine library; a primary one can be divided into secondary ones. */
export interface MedicineCategory {
  PrimaryId?: string;
  SecondaryId?: string;
  Title?: string;
  MedicineCount?: number;
  /** What is to be said of all its medicines. */
  Pandect?: string;
  HasSecondary?: boolean;
}

export interface MedicineSummary {
  kqvId: string;
  Name?: NameByLanguage;
}

/** A medicine that a doctor recommends at the end of a consultation. */
export interface SelectedMedicine {
  MedicineId: string;
  MedicineName?: NameByLanguage;
}

export interface MedicineInfo {
  Name?: NameByLanguage;
  Introduction?: string;
  Pharmacokinetics?: string;
  DosageHtmlContent?: string;
  IndicationsHtmlContent?: string;
  ContraindicationsHtmlContent?: string;
  Warning?: string;
  AdverseReactions?: string;
  Frontiers?: string;
  Reference?: string;
}
