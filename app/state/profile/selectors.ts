import type { RootState } from '../rootReducer';

export const getCurrentProfile = (state: RootState) => state.profile.currentProfile;
export const getFilterSuggestMemberIds = (state: RootState) => state.profile.filterSuggestMemberIds;
/** Also for pages that open before somebody has signed in, when there is no profile yet. */
export const isPasswordChanging = ({ profile }: Partial<RootState>) => Boolean(profile?.resetPasswordLoading);
