/*
 * Builds the list of experts from the member accounts, so that names and departments are kept in
 * one place. The table adds or replaces single fields, and its key order is the order of the full
 * list.
 */
import type { Specialist } from '../../app/state/edChoose/expertDiagnosis';
import { accounts } from '../accounts/accounts';
import { memberSummary } from '../people/members';

/** The experts for a diagnosis, each with the fields that differ from the member's own. */
const special: Record<string, Partial<Specialist>> = {
  'gu-mingzhe': {},
  'shen-ruolan': {},
  'luo-cheng': {},
  'he-zhiyuan': {},
  'claire-moreau': {},
  'su-man': { AvatarVersion: undefined },
  'ren-shuyi': {},
  'wei-dong': {
    Title: {
      zh: '主任医师、教授、博士研究生导师、全科医学教研室主任',
      en: 'Chief physician, professor and head of teaching',
    },
    Affiliation: {
      Name: {
        zh: '美祥市中西医结合医院暨长三角慢性疼痛多学科诊疗协作示范中心（东部院区）',
        en: 'Meixiang Hospital of Integrated Medicine, Eastern Campus',
      },
    },
  },
  'priya-raman': { DisplayName: { en: 'Priya Raman' }, Title: undefined },
  'deng-yuan': {},
};

function specialistOf(id: string): Specialist[] {
  const account = accounts.get(id);
  // An empty list rather than undefined, so that flatMap drops an id without an account.
  if (!account) return [];
  const { UserId, DisplayName, Position, Department, Affiliation, AvatarVersion } = memberSummary(account);
  const hospital = Affiliation?.Name;
  const record = {
    UserId,
    DisplayName,
    Title: Position,
    Department,
    Affiliation: { Name: typeof hospital === 'string' ? { zh: hospital } : hospital },
    AvatarFileName: `${id}.jpg`,
    AvatarVersion,
  };
  // The special fields come last and win, even when undefined: that is how one expert loses the
  // title. Affiliation is replaced whole, not merged.
  return [{ ...record, ...special[id] }];
}

export const specialists = () => Object.keys(special).flatMap(specialistOf);
/**
 * Keeps the order of the ids, and accepts a member who is not in the table.
 */
export const specialistsOf = (ids: readonly string[]) => ids.flatMap(specialistOf);
