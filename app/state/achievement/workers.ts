import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { getAwardSummary } from '../profile/actions';
import { saveEntry } from '../profile/resumeRows';
import { inTurn } from '../requests';
import { GET_USER_AWARDS, REMOVE_AWARD, SAVE_AWARD } from './actions';

export const achievementWorkers = [
  readPages(GET_USER_AWARDS, {
    held: ({ achievement }) => achievement.next.awardsList ?? 0,
    read: (window, { data }) => api.getUserAwards({ ...data, ...window }),
  }),
  saveEntry(
    SAVE_AWARD,
    ({ award }) => award,
    function* ({ award }) {
      const data = yield* call(api.saveAward, award);
      yield* put(getAwardSummary(undefined, true));
      if (data) return { data, isModify: award.kqvId };
    },
  ),
  inTurn(REMOVE_AWARD, function* ({ id }) {
    yield* call(api.removeAward, id);
    yield* put(getAwardSummary(undefined, true));
  }),
];
