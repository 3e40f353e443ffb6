/*
 * Looks up entries of a member's resume that equal what was sent. The four exported looks read
 * their list from the server and leave the comparison to `entryAs`, which checks field by field
 * with `isAsSent`.
 */
import { api } from '..';
import type { Award } from '../../../state/achievement/award';
import type {
  Education,
  Profession,
  Publication,
  SentEducation,
  SentProfession,
} from '../../../state/experience/records';

const MANY = 100;
/**
 * Only the first 100 entries are compared; one further down is not found.
 */
const WHOLE_LIST = { skip: 0, take: MANY };

/** A text comes back in every language, a kind with more than its name. */
function isAsSent(held: unknown, sent: unknown): boolean {
  if (sent && typeof sent === 'object') {
    const fields = (held ?? {}) as Record<string, unknown>;
    // Only the filled fields of a sent object are compared, each by the same rules again, so
    // whatever else the server adds to it does not matter.
    return Object.entries(sent).every(([field, value]) => !value || isAsSent(fields[field], value));
  }
  // One matching language is enough: a sent `Chef` equals a held `{ en: 'Chef', zh: '厨师' }`.
  // Empty, null and missing values count as the same.
  if (held && typeof held === 'object') return Object.values(held).some((value) => (value || '') === (sent || ''));
  return (held || '') === (sent || '');
}

/** Entries do not tell since when they are there: nobody means to have the same one twice. */
const entryAs = <Entry extends { kqvId?: string }>(rows: Entry[] | null, { kqvId, ...sent }: { kqvId?: string }) =>
  rows?.find(
    (row) =>
      (!kqvId || row.kqvId === kqvId) &&
      Object.entries(sent).every(([field, value]) => isAsSent(row[field as keyof Entry], value)),
  );

/**
 * A sent `kqvId` narrows the search to that entry, which then must also have the new content.
 * Without one, the first entry with equal content is taken.
 */
export const award = async (sent: Award): Promise<Award | undefined> =>
  entryAs(await api.getUserAwards(WHOLE_LIST), sent);
export const education = async (sent: SentEducation): Promise<Education | undefined> =>
  entryAs(await api.getUserEducations(WHOLE_LIST), sent);
export const profession = async (sent: SentProfession): Promise<Profession | undefined> =>
  entryAs(await api.getUserProfessions(WHOLE_LIST), sent);
export const publication = async (sent: Publication): Promise<Publication | undefined> =>
  entryAs(await api.getUserPublications(WHOLE_LIST), sent);
