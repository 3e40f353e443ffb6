import type { PageFamily } from '../pagedList';
import type { ResumeQuery } from '../profile/serverRequests';
import { action, createRequestTypes } from '../requests';
import type { Education, Profession, Publication, SentEducation, SentProfession } from './records';

type Asked = { data?: ResumeQuery };
type Removed = { id: string };

export const GET_USER_PROFESSIONS: PageFamily<Asked, Profession> = createRequestTypes('GET_USER_PROFESSIONS');
export const GET_USER_EDUCATIONS: PageFamily<Asked, Education> = createRequestTypes('Get_USER_EDUCATION');
export const GET_USER_PUBLICATION: PageFamily<Asked, Publication> = createRequestTypes('GET_USER_PUBLICATION');
export const SAVE_PROFESSION = createRequestTypes<{ exp: SentProfession }, { data: Profession }>('SAVE_PROFESSION');
export const SAVE_EDUCATION = createRequestTypes<{ exp: SentEducation }, { data: Education }>('SAVE_EDUCATION');
/** `isModify` is the id of a changed publication, and missing for a new one. */
export const SAVE_PUBLICATION = createRequestTypes<{ pub: Publication }, { data: Publication; isModify?: string }>(
  'SAVE_PUBLICATION',
);
export const REMOVE_PROFESSION = createRequestTypes<Removed, Removed>('REMOVE_PROFESSION');
export const REMOVE_EDUCATION = createRequestTypes<Removed, Removed>('REMOVE_EDUCATION');
/** `data` comes back into the list when the server refuses. */
export const REMOVE_PUBLICATION = createRequestTypes<Removed & { data: Publication }, Removed>('REMOVE_PUBLICATION');

export const getUserProfessions = (data?: ResumeQuery) => action(GET_USER_PROFESSIONS.REQUEST, { data });
export const getUserEducations = (data?: ResumeQuery) => action(GET_USER_EDUCATIONS.REQUEST, { data });
export const getUserPublications = (data?: ResumeQuery) => action(GET_USER_PUBLICATION.REQUEST, { data });
export const saveProfession = (exp: SentProfession) => action(SAVE_PROFESSION.REQUEST, { exp });
export const saveEducation = (exp: SentEducation) => action(SAVE_EDUCATION.REQUEST, { exp });
export const savePublication = (pub: Publication) => action(SAVE_PUBLICATION.REQUEST, { pub });
export const removeProfession = (id: string) => action(REMOVE_PROFESSION.REQUEST, { id });
export const removeEducation = (id: string) => action(REMOVE_EDUCATION.REQUEST, { id });
export const removePublication = (id: string, data: Publication) => action(REMOVE_PUBLICATION.REQUEST, { id, data });
