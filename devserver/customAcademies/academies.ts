import type { CustomAcademy } from '../../app/state/customAcademy/academyRecord';
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { SpotEvent } from '../../app/state/feeds/spotEvent';
import { Refusal } from '../handlers';
import { collection } from '../records';

/** A committee member; the rest is on the member's profile. */
export interface StoredExpert {
  memberId: string;
  title: NameByLanguage;
  articleId?: string;
}

interface Common {
  name: NameByLanguage;
  length?: number;
  hasMore?: boolean;
  /** Items that carry the label NEW. */
  newIds?: string[];
  tagIds?: string[];
}
export type StoredModule = Common &
  (
    | { kind: 'AcademyBanner' | 'AcademyBanner2' | 'FeaturedContent'; events: SpotEvent[] }
    | { kind: 'Expert' }
    | {
        kind: 'OfficialUpdates' | 'Surgery' | 'MedicalCase' | 'MedicineFrontier' | 'Course' | 'Guideline';
        ids: string[];
      }
  );

export interface StoredAcademy {
  record: Omit<CustomAcademy, 'ContentList'>;
  /** The kind under which links open it. */
  type?: string;
  experts: StoredExpert[];
  modules: StoredModule[];
}

export const academies = collection<StoredAcademy>('academy');

export function theAcademy({ aId, type }: { aId?: string; type?: string }) {
  const academy = aId ? academies.get(aId) : academies.find((one) => Boolean(type) && one.type === type);
  if (!academy) throw new Refusal('This academy does not exist any more.', '该学院已不存在。');
  return academy;
}

/** The ids of all that an academy shows. */
export const contentOf = ({ modules }: StoredAcademy) =>
  new Set(modules.flatMap((module) => ('ids' in module ? module.ids : [])));
