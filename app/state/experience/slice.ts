import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { byPeriod, type NextPages, putRow, removeRow, resumeList } from '../profile/resumeRows';
import { createReducer, on } from '../requests';
import { familiesOf, keepError } from '../sliceHandlers';
import * as resume from './actions';
import type { Education, Profession, Publication } from './records';

/** The résumé of the signed-in member, as far as it is loaded. */
interface ExperienceState {
  professions: Profession[];
  professionsStatus: ListPageStatus;
  loadedExp: boolean;
  educations: Education[];
  educationsStatus: ListPageStatus;
  loadedEdu: boolean;
  publications: Publication[];
  publicationsStatus: ListPageStatus;
  next: NextPages<'professions' | 'educations' | 'publications'>;
  error?: unknown;
}

const initialState: ExperienceState = {
  professions: [],
  professionsStatus: LIST_PAGE_STATUS.LOADING,
  loadedExp: false,
  educations: [],
  educationsStatus: LIST_PAGE_STATUS.LOADING,
  loadedEdu: false,
  publications: [],
  publicationsStatus: LIST_PAGE_STATUS.LOADING,
  next: {},
};

const byPublishDate = (one: Publication, other: Publication) => (other.PublishDate || 0) - (one.PublishDate || 0);

export const experience = createReducer<ExperienceState>(initialState, [
  ...resumeList<ExperienceState>(resume.GET_USER_PROFESSIONS, 'professions', 'professionsStatus'),
  ...resumeList<ExperienceState>(resume.GET_USER_EDUCATIONS, 'educations', 'educationsStatus'),
  ...resumeList<ExperienceState>(resume.GET_USER_PUBLICATION, 'publications', 'publicationsStatus'),
  on(resume.GET_USER_PROFESSIONS.SUCCESS, (state) => {
    state.loadedExp = true;
  }),
  on(resume.GET_USER_EDUCATIONS.SUCCESS, (state) => {
    state.loadedEdu = true;
  }),

  on(resume.SAVE_PROFESSION.SUCCESS, (state, { data }) => {
    putRow(state.professions, data);
    state.professions.sort(byPeriod);
  }),
  on(resume.SAVE_EDUCATION.SUCCESS, (state, { data }) => {
    putRow(state.educations, data);
    state.educations.sort(byPeriod);
  }),
  on(resume.SAVE_PUBLICATION.SUCCESS, (state, { data }) => {
    putRow(state.publications, data);
    state.publications.sort(byPublishDate);
  }),

  on(resume.REMOVE_PROFESSION.SUCCESS, (state, { id }) => {
    removeRow(state, 'professions', id);
  }),
  on(resume.REMOVE_EDUCATION.SUCCESS, (state, { id }) => {
    removeRow(state, 'educations', id);
  }),
  // Again with the answer: the publication may have been saved meanwhile.
  on([resume.REMOVE_PUBLICATION.REQUEST, resume.REMOVE_PUBLICATION.SUCCESS], (state, { id }) => {
    removeRow(state, 'publications', id);
  }),
  on(resume.REMOVE_PUBLICATION.FAILURE, (state, { data }) => {
    if (data) state.publications = [...state.publications, data].sort(byPublishDate);
  }),

  keepError(familiesOf(resume)),
]);
