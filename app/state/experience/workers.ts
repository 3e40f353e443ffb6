import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { getPublicationSummary, getUserInfoCompleteness } from '../profile/actions';
import { inTurn } from '../requests';
import * as resume from './actions';

const byId = ({ id }: { id: string }) => id;

export const experienceWorkers = [
  readPages(resume.GET_USER_PROFESSIONS, {
    held: ({ experience }) => experience.next.professions ?? 0,
    read: (window, { data }) => api.getUserProfessions({ ...data, ...window }),
  }),
  readPages(resume.GET_USER_EDUCATIONS, {
    held: ({ experience }) => experience.next.educations ?? 0,
    read: (window, { data }) => api.getUserEducations({ ...data, ...window }),
  }),
  readPages(resume.GET_USER_PUBLICATION, {
    held: ({ experience }) => experience.next.publications ?? 0,
    read: (window, { data }) => api.getUserPublications({ ...data, ...window }),
  }),

  inTurn(
    resume.SAVE_PROFESSION,
    function* ({ exp }) {
      const data = yield* call(api.saveProfession, exp);
      yield* put(getUserInfoCompleteness());
      if (data) return { data };
    },
    ({ exp }) => exp.kqvId,
  ),
  inTurn(
    resume.REMOVE_PROFESSION,
    function* ({ id }) {
      yield* call(api.removeProfession, { ProfessionId: id });
      yield* put(getUserInfoCompleteness());
      return { id };
    },
    byId,
  ),
  inTurn(
    resume.SAVE_EDUCATION,
    function* ({ exp }) {
      const data = yield* call(api.saveEducation, exp);
      yield* put(getUserInfoCompleteness());
      if (data) return { data };
    },
    ({ exp }) => exp.kqvId,
  ),
  inTurn(
    resume.REMOVE_EDUCATION,
    function* ({ id }) {
      yield* call(api.removeEducation, { EducationId: id });
      yield* put(getUserInfoCompleteness());
      return { id };
    },
    byId,
  ),
  inTurn(
    resume.SAVE_PUBLICATION,
    function* ({ pub }) {
      const data = yield* call(api.savePublication, pub);
      yield* put(getPublicationSummary(undefined, true));
      if (data) return { data, isModify: pub.kqvId };
    },
    ({ pub }) => pub.kqvId,
  ),
  inTurn(
    resume.REMOVE_PUBLICATION,
    function* ({ id }) {
      yield* call(api.removePublication, { PublicationId: id });
      yield* put(getPublicationSummary(undefined, true));
      return { id };
    },
    byId,
  ),
];
