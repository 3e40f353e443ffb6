/*
 * Answers the requests that read and change resumes. Reading takes the member named in the query,
 * or else the one who asks, and returns a page or a short summary. Changing goes through acting
 * and then through save or remove, which rebuild the list of one part and pass it to saveResume,
 * where it is sorted and stored. The handlers for professions and educations first bring the
 * submitted form into the stored shape.
 */
import { randomUUID } from 'node:crypto';
import { EduTypeDisplayText } from '../../app/state/accounts/userEnums';
import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import type { Handlers, MemberAsker } from '../handlers';
import { Refusal } from '../handlers';
import { type Resume, resumeOf, resumePage, type ResumePart, saveResume } from './resumes';
import { withText } from './texts';

/** The `UserId` and the `MemberId` of a member are the same here. */
const ownerOf = ({ uId }: { uId?: string }, { account }: MemberAsker) => uId || account.id;

/** An entry without an id is new; one that was removed meanwhile is not written anew. */
function save<Part extends ResumePart>({ id }: Account, part: Part, entry: Resume[Part][number]) {
  const entries = resumeOf(id)[part] as Resume[Part][number][];
  // A missing or empty id marks a new entry and gets a random one; an edit keeps its id, which the
  // check below needs to find the stored entry.
  const saved = { ...entry, kqvId: entry.kqvId || randomUUID() };
  if (entry.kqvId && !entries.some(({ kqvId }) => kqvId === entry.kqvId))
    throw new Refusal('This entry does not exist any more.', '该内容已不存在。');
  // The old version is filtered out, so an edit replaces it instead of adding a twin. As sorting
  // is stable, the saved entry stays ahead of others with equal dates.
  saveResume(id, { [part]: [saved, ...entries.filter(({ kqvId }) => kqvId !== saved.kqvId)] });
  return saved;
}

/**
 * An id that is not in the list removes nothing, and the unchanged list is stored again without an
 * error.
 */
function remove({ id }: Account, part: ResumePart, removed: string) {
  const entries: { kqvId?: string }[] = resumeOf(id)[part];
  saveResume(id, { [part]: entries.filter(({ kqvId }) => kqvId !== removed) });
}

/**
 * The default '' lets a missing name fail the test rather than break it.
 */
const isKind = (name = ''): name is keyof typeof EduTypeDisplayText => name in EduTypeDisplayText;

/** Members change their own resume, and read those of others. */
export const resumeHandlers: Handlers = {
  getUserProfessions: (query, asker) => resumePage(ownerOf(query, asker), 'professions', query),
  getUserEducations: (query, asker) => resumePage(ownerOf(query, asker), 'educations', query),
  getUserPublications: (query, asker) => resumePage(ownerOf(query, asker), 'publications', query),
  getUserAwards: (query, asker) => resumePage(ownerOf(query, asker), 'awards', query),
  getPublicationSummary(query, asker) {
    const { publications } = resumeOf(ownerOf(query, asker));
    // saveResume keeps the newest entry first, so index 0 is the latest one; with an empty list it
    // is undefined beside a Total of 0.
    return { Total: publications.length, Publication: publications[0] };
  },
  getAwardSummary(query, asker) {
    const { awards } = resumeOf(ownerOf(query, asker));
    return { Total: awards.length, Award: awards[0] };
  },

  /** Members outside China are not asked for a department, and tell their title in one language. */
  saveProfession({ EndDate, Title, ...entry }, asker) {
    const member = acting(asker);
    // Finds the stored version of the entry, or undefined when the entry is new.
    const known = resumeOf(member.id).professions.find(({ kqvId }) => kqvId === entry.kqvId);
    // save replaces the whole entry, so departments that the form leaves out are carried over from
    // the stored version. They stand before the spread so that submitted ones win. An empty
    // EndDate is stored as null.
    return save(member, 'professions', {
      Department: known?.Department,
      SubDepartment: known?.SubDepartment,
      ...entry,
      Title: Title && withText(known?.Title, Title),
      EndDate: EndDate || null,
    });
  },
  // The form sends the type as a plain name, which is stored together with its display text. For a
  // name that isKind rejects, the spread adds nothing and the entry is saved without
  // EducationType.
  saveEducation: ({ EducationType: Name, EndDate, ...entry }, asker) =>
    save(acting(asker), 'educations', {
      ...entry,
      EndDate: EndDate || null,
      ...(isKind(Name) && { EducationType: { Name, DisplayText: EduTypeDisplayText[Name] } }),
    }),
  savePublication: (entry, asker) => save(acting(asker), 'publications', entry),
  saveAward: (entry, asker) => save(acting(asker), 'awards', entry),
  removeProfession: ({ ProfessionId }, asker) => remove(acting(asker), 'professions', ProfessionId),
  removeEducation: ({ EducationId }, asker) => remove(acting(asker), 'educations', EducationId),
  removePublication: ({ PublicationId }, asker) => remove(acting(asker), 'publications', PublicationId),
  removeAward: ({ AwardId }, asker) => remove(acting(asker), 'awards', AwardId),
};
