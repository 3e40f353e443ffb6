import type { RootState } from '../rootReducer';

export const getCurrentProfile = (state: RootState) => state.profile.currentProfile;
export const getFilterSuggestMemberIds = (state: RootState) => state.profile.filterSuggestMemberIds;
