import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { createReducer } from '../requests';
import type { Education, Profession, Publication } from './records';

/** The résumé of the signed-in member, as far as it is loaded. */
export interface ExperienceState {
  professions: Profession[];
  professionsStatus: ListPageStatus;
  educations: Education[];
  educationsStatus: ListPageStatus;
  publications: Publication[];
  publicationsStatus: ListPageStatus;
  error: unknown;
}

const initialState: ExperienceState = {
  professions: [],
  professionsStatus: LIST_PAGE_STATUS.LOADING,
  educations: [],
  educationsStatus: LIST_PAGE_STATUS.LOADING,
  publications: [],
  publicationsStatus: LIST_PAGE_STATUS.LOADING,
  error: null,
};

export const experience = createReducer<ExperienceState>(initialState, []);
