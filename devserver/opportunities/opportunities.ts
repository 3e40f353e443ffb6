import type { OpportunityForm, OpportunitySummary } from '../../app/state/opportunity/opportunitySummary';
import { type OpportunityStatus, StatusType } from '../../app/state/opportunity/opportunityTypes';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { Refusal } from '../handlers';
import { collection } from '../records';

export interface StoredOpportunity {
  summary: OpportunitySummary;
  /** The title in both languages; the summary has the one in which it was written. */
  titles: NameByLanguage;
  tagIds: string[];
  /** Published when missing. */
  status?: OpportunityStatus;
  posterId?: string;
  createdAt?: number;
  publishedAt?: number;
  content?: string;
  contentLang?: string;
  /** The content in the other language. */
  translation?: string;
  specialtyIds?: string[];
  picture?: string;
  contact?: OpportunityForm['Contact'];
}

export const opportunities = collection<StoredOpportunity>('opportunity');

export const statusOf = ({ status = StatusType.Active }: StoredOpportunity) => status;

/** It is published, and has places left. */
export const canApply = (opportunity: StoredOpportunity) => {
  const { NumberWanted, NumberFulfilled = 0 } = opportunity.summary;
  return statusOf(opportunity) === StatusType.Active && (!NumberWanted || NumberFulfilled < NumberWanted);
};

/** What everybody may see, the latest first; the samples keep their order. */
export const publishedOpportunities = (matches: (opportunity: StoredOpportunity) => boolean = () => true) =>
  opportunities
    .filter((opportunity) => statusOf(opportunity) === StatusType.Active && matches(opportunity))
    .sort((one, other) => (other.publishedAt ?? 0) - (one.publishedAt ?? 0));

export const isClosed = (opportunity: StoredOpportunity) => statusOf(opportunity) === StatusType.Closed;

const gone = () => new Refusal('This opportunity does not exist any more.', '该机会已不存在。');

/** Closed opportunities are found, too: their page says that they are closed. */
export function knownOpportunity(id: string | undefined) {
  const opportunity = opportunities.get(id);
  if (!opportunity) throw gone();
  return opportunity;
}

export function theOpportunity(id: string | undefined) {
  const opportunity = knownOpportunity(id);
  if (isClosed(opportunity)) throw gone();
  return opportunity;
}

export const opportunityTypes = [
  { Name: 'ClinicalObservation', DisplayText: { en: 'Clinical Observation', zh: '临床观摩' } },
  { Name: 'Conference', DisplayText: { en: 'Conference', zh: '会议' } },
  { Name: 'Consulting', DisplayText: { en: 'Consulting', zh: '咨询' } },
  { Name: 'Internship', DisplayText: { en: 'Internship', zh: '实习' } },
  { Name: 'Speech', DisplayText: { en: 'Talk', zh: '演讲' } },
  { Name: 'Patient', DisplayText: { en: 'Patient Recruitment', zh: '患者招募' } },
];
