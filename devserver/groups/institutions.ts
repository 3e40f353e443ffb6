import type { GroupBusinessType } from '../../app/state/group/groupConstants';
import type { GroupDetail } from '../../app/state/group/groupDetail';
import type { InstitutionSummary } from '../../app/state/group/institution';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';
import type { Department } from '../people/departments';
import { collection } from '../records';

export interface Institution {
  summary: InstitutionSummary;
  BusinessType: keyof typeof GroupBusinessType;
  Description: NameByLanguage;
  /** Who may write in the institution's name. */
  moderators: string[];
  /** Of an association: who has joined it. */
  members?: string[];
  /** Of a hospital whose people are colleagues here. */
  departments?: Department[];
  /** What else its page tells. */
  facts?: InstitutionFacts;
}
export type InstitutionFacts = Pick<
  GroupDetail,
  | 'Classification'
  | 'Website'
  | 'EstYear'
  | 'EmployeeSize'
  | 'ImageFiles'
  | 'VideoFiles'
  | 'Files'
  | 'Ranking'
  | 'RankingType'
>;

export const institutions = collection<Institution>('institution');

export const institutionSummary = (id: string | undefined) => institutions.get(id)?.summary;

export const isModerator = (accountId: string, institutionId: string | undefined) =>
  Boolean(institutions.get(institutionId)?.moderators.includes(accountId));

/** Colleagues, the members of an association, and whoever looks after the institution's page. */
export const belongsTo = (accountId: string, institutionId: string) =>
  accounts.get(accountId)?.about?.Affiliation?.Id === institutionId ||
  isModerator(accountId, institutionId) ||
  Boolean(institutions.get(institutionId)?.members?.includes(accountId));

export function theInstitution(id: string | undefined) {
  const institution = institutions.get(id);
  if (!institution) throw new Refusal('This institution does not exist any more.', '该机构已不存在。');
  return institution;
}
