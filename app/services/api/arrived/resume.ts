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
const WHOLE_LIST = { skip: 0, take: MANY };

/** What was picked from a list is known by its name, whatever else the list told of it. */
const textOf = (value: unknown): unknown => {
  if (typeof value === 'string') return value.trim();
  return value && typeof value === 'object' && 'Name' in value ? textOf(value.Name) : value || '';
};

/** A text comes back in every language. */
function isAsSent(held: unknown, sent: unknown): boolean {
  const [there, text] = [textOf(held), textOf(sent)];
  if (typeof there !== 'object') return there === text;
  const texts = there as Record<string, unknown>;
  if (typeof text === 'object') return Object.entries(text!).every(([name, one]) => !one || isAsSent(texts[name], one));
  const isText = (one: unknown) => textOf(one) === text;
  return text ? Object.values(texts).some(isText) : Object.values(texts).every(isText);
}

/**
 * Finds an entry by its content, since entries do not hold when they were added. Nobody means to have the same one
 * twice.
 */
const entryAs = <Entry extends { kqvId?: string }>(rows: Entry[] | null, { kqvId, ...sent }: { kqvId?: string }) =>
  rows?.find(
    (row) =>
      (!kqvId || row.kqvId === kqvId) &&
      Object.entries(sent).every(([field, value]) => isAsSent(row[field as keyof Entry], value)),
  );

export const award = async (sent: Award): Promise<Award | undefined> =>
  entryAs(await api.getUserAwards(WHOLE_LIST), sent);
export const education = async (sent: SentEducation): Promise<Education | undefined> =>
  entryAs(await api.getUserEducations(WHOLE_LIST), sent);
export const profession = async (sent: SentProfession): Promise<Profession | undefined> =>
  entryAs(await api.getUserProfessions(WHOLE_LIST), sent);
export const publication = async (sent: Publication): Promise<Publication | undefined> =>
  entryAs(await api.getUserPublications(WHOLE_LIST), sent);
