import type { MemberSummary } from '../connection/memberSummary';
import { GET_MAIN_FEED_SUGGESTS } from '../feeds/actions';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { GET_FILTER_SUGGESTS, GET_SUGGESTS, SAVE_FILTER_MEMBERIDS } from './actions';

interface ProfileState {
  currentProfile?: { AppCountry?: string; RepGroupId?: string; Affiliation?: { Id?: string } };
  /** Members whom the member may want to follow. */
  suggests: MemberSummary[];
  /** Those suggested, followed or dismissed before; the server leaves them out. */
  filterSuggestMemberIds: string[];
  error?: unknown;
}

/** Fewer would not fill the row. */
const LEAST_SUGGESTS = 3;

const idsOf = (members: MemberSummary[]) => members.map(({ UserId }) => UserId);

export const profile = createReducer<ProfileState>({ suggests: [], filterSuggestMemberIds: [] }, [
  on(SAVE_FILTER_MEMBERIDS.REQUEST, (state, { ids }) => {
    state.filterSuggestMemberIds.push(...[ids].flat());
  }),
  on(GET_SUGGESTS.SUCCESS, (state, { result }) => {
    state.suggests = result;
    state.filterSuggestMemberIds.push(...idsOf(result));
  }),
  on(GET_MAIN_FEED_SUGGESTS.SUCCESS, (state, { data }) => {
    const members = data?.Connection ?? [];
    state.suggests = members.length >= LEAST_SUGGESTS ? members : [];
    state.filterSuggestMemberIds.push(...idsOf(members));
  }),
  on(GET_FILTER_SUGGESTS.SUCCESS, (state, { params: { UserId, filterList } }) => {
    state.suggests = state.suggests.filter((member) => member.UserId !== UserId);
    // Two quick follows may be answered with the same next member.
    const next = filterList.find((member) => !state.filterSuggestMemberIds.includes(member.UserId));
    if (!next) return;
    state.suggests.push(next);
    state.filterSuggestMemberIds.push(next.UserId);
  }),
  keepError([GET_FILTER_SUGGESTS]),
]);
