import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { getAwardSummary } from '../profile/actions';
import { inTurn, quietly } from '../requests';
import { GET_USER_AWARDS, REMOVE_AWARD, SAVE_AWARD } from './actions';

export const awardWorkers = [
  readPages(GET_USER_AWARDS, {
    held: ({ achievement }) => achievement.next.awardsList ?? 0,
    read: (window, { data }) => api.getUserAwards({ ...data, ...window }),
  }),
  inTurn(
    SAVE_AWARD,
    function* ({ award }) {
      const data = yield* call(api.saveAward, award);
      yield* put(quietly(getAwardSummary(undefined, true)));
      if (data) return { data, isModify: award.kqvId };
    },
    ({ award }) => award.kqvId,
  ),
  inTurn(
    REMOVE_AWARD,
    function* ({ id }) {
      yield* call(api.removeAward, id);
      yield* put(quietly(getAwardSummary(undefined, true)));
      return { id };
    },
    ({ id }) => id.AwardId,
  ),
];
