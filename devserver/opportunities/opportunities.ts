import type { OpportunitySummary } from '../../app/state/opportunity/opportunitySummary';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { collection } from '../records';

export interface StoredOpportunity {
  summary: OpportunitySummary;
  /** The title in both languages; the summary has the one in which it was written. */
  titles: NameByLanguage;
  tagIds: string[];
}

export const opportunities = collection<StoredOpportunity>('opportunity');

export const opportunityTypes = [
  { Name: 'ClinicalObservation', DisplayText: { en: 'Clinical Observation', zh: '临床观摩' } },
  { Name: 'Conference', DisplayText: { en: 'Conference', zh: '会议' } },
  { Name: 'Consulting', DisplayText: { en: 'Consulting', zh: '咨询' } },
  { Name: 'Internship', DisplayText: { en: 'Internship', zh: '实习' } },
  { Name: 'Speech', DisplayText: { en: 'Talk', zh: '演讲' } },
  { Name: 'Patient', DisplayText: { en: 'Patient Recruitment', zh: '患者招募' } },
];
