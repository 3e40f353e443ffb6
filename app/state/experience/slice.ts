import { createReducer } from '../requests';
import type { Education, Profession, Publication } from './records';

/** The résumé of the signed-in member, as far as it is loaded. */
export interface ExperienceState {
  professions: Profession[];
  educations: Education[];
  publications: Publication[];
  /** Whether there are more of each; null before the first page. */
  canLoadExp: boolean | null;
  canLoadEdu: boolean | null;
  canLoadPub: boolean | null;
  loadedExp: boolean;
  loadedEdu: boolean;
  error: unknown;
}

const initialState: ExperienceState = {
  professions: [],
  educations: [],
  publications: [],
  canLoadExp: null,
  canLoadEdu: null,
  canLoadPub: null,
  loadedExp: false,
  loadedEdu: false,
  error: null,
};

export const experience = createReducer<ExperienceState>(initialState, []);
