import type { NameByLanguage } from '../../services/translations/byLanguage';

/** One of the answers offered; with "Other" in English, the patient has put it in own words. */
type Label = NameByLanguage;

/** `Name` names the site's picture. */
type Site = Label & { Name?: string };
export interface PainSite {
  BodyMap?: Site;
  HeadMap?: Site;
}

/** An entry of a patient's pain diary. Lists hold the first five fields only. */
export interface PainLogRecord {
  PainLogId: string;
  /** "2026-05-03" */
  DateBucket: string;
  OverallRating?: { Rating?: number; DisplayText?: string };
  HeadPainSites?: PainSite[];
  PainSites?: PainSite[];

  ActivityLevel?: { Rating?: number; DisplayText?: string; DisplayTextEn?: string };
  /** The times of the day with pain. */
  Sessions?: Label[];
  Symptoms?: Label[];
  SymptomText?: string;
  Auras?: Label[];
  AuraText?: string;
  Triggers?: Label[];
  TriggerText?: string;
  ConcomitantSymptom?: Label[];
  ConcomitantSymptomText?: string;
  Relief?: Label[];
  ReliefText?: string;
  Medications?: { Name?: NameByLanguage }[];
  Treatments?: Label[];
  TreatmentText?: string;
  Mood?: Label[];
  MoodText?: string;
  Sleep?: Label;
  Notes?: string;
  /** How many attacks of pain there were, and how long they took together. */
  Frequency?: number;
  TotalTimeMinute?: number;
}

/** The logs of one month by where it hurt. */
export interface PainLogMonthCount {
  Total?: number;
  HeadPain?: number;
  BodyPain?: number;
  PainLess?: number;
}

type Counted = Label & { Count?: number };
/** Spelled as the server sends it. */
export interface PainLogFactors {
  MostPaintSites?: Counted[];
  MostPainTriggers?: Counted[];
}
