import { randomUUID } from 'node:crypto';
import type { MedalLevel, PointTransaction } from '../../app/state/point/pointTypes';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { collection } from '../records';

interface StoredTransaction extends PointTransaction {
  memberId: string;
}
const transactions = collection<StoredTransaction>('point-transaction');

/** Points that a member earned or, below zero, spent. */
export function addPoints(memberId: string, Quantity: number, Note: NameByLanguage, CreatedDate = Date.now()) {
  const kqvId = randomUUID();
  transactions.put(kqvId, { kqvId, memberId, Quantity, Note, CreatedDate });
}

/** The latest first. */
export const transactionsOf = (id: string): PointTransaction[] =>
  transactions
    .filter(({ memberId }) => memberId === id)
    .sort((one, other) => other.CreatedDate - one.CreatedDate)
    .map(({ memberId: _memberId, ...transaction }) => transaction);

export const balanceOf = (id: string) => transactionsOf(id).reduce((sum, { Quantity }) => sum + Quantity, 0);

interface StoredMedal {
  id: string;
  name: NameByLanguage;
  /** From the first to the highest. */
  levels: MedalLevel[];
}
export const medals = collection<StoredMedal>('medal');

/** That a member reached a level of a medal, once or more often. */
interface Recognition {
  id: string;
  memberId: string;
  medalId: string;
  level: number;
  at: number;
}
const recognitions = collection<Recognition>('recognition');

export function award(memberId: string, medalId: string, level: number, at = Date.now()) {
  const id = randomUUID();
  recognitions.put(id, { id, memberId, medalId, level, at });
}

/** The levels of a medal. Those that the member has earned say when. */
export function levelsFor(memberId: string, { id, levels }: StoredMedal): MedalLevel[] {
  const earned = recognitions.filter((entry) => entry.memberId === memberId && entry.medalId === id);
  return levels.map((level, place) => {
    const times = earned.filter((entry) => entry.level === place);
    if (!times.length) return level;
    return {
      ...level,
      LastReceivedTime: Math.max(...times.map(({ at }) => at)),
      RecognitionIds: times.map((entry) => entry.id),
    };
  });
}

/** The medals on a member's wall, each at the highest level that was reached. */
export const medalsOf = (memberId: string) =>
  medals.all().flatMap((medal) => {
    const Level = levelsFor(memberId, medal).findLast(({ RecognitionIds }) => RecognitionIds);
    return Level ? { BadgeId: medal.id, Name: medal.name, Level } : [];
  });
