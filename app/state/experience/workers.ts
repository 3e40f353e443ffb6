import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { getPublicationSummary, getUserInfoCompleteness } from '../profile/actions';
import { type Action, inTurn, quietly, type RequestTypes } from '../requests';
import * as resume from './actions';

/** Removes an entry, and reads anew what counts it. */
const removal = (
  family: RequestTypes<{ id: string }, { id: string }>,
  send: (id: string) => Promise<unknown>,
  readCount: Action,
) =>
  inTurn(
    family,
    function* ({ id }) {
      yield* call(send, id);
      yield* put(readCount);
      return { id };
    },
    ({ id }) => id,
  );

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
  removal(
    resume.REMOVE_PROFESSION,
    (ProfessionId) => api.removeProfession({ ProfessionId }),
    getUserInfoCompleteness(),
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
  removal(resume.REMOVE_EDUCATION, (EducationId) => api.removeEducation({ EducationId }), getUserInfoCompleteness()),
  inTurn(
    resume.SAVE_PUBLICATION,
    function* ({ pub }) {
      const data = yield* call(api.savePublication, pub);
      yield* put(quietly(getPublicationSummary(undefined, true)));
      if (data) return { data, isModify: pub.kqvId };
    },
    ({ pub }) => pub.kqvId,
  ),
  removal(
    resume.REMOVE_PUBLICATION,
    (PublicationId) => api.removePublication({ PublicationId }),
    quietly(getPublicationSummary(undefined, true)),
  ),
];
