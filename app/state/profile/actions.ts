import type { MemberSummary } from '../connection/memberSummary';
import { action, createRequestTypes } from '../requests';

export const GET_PROFILE = createRequestTypes<{ id?: string }, { data: object }>('GET_PROFILE');
export const GET_MY_POINTS = createRequestTypes<object, { pointsData: { Balance: number } }>('GET_MY_POINTS');
export const UPDATE_NAME = createRequestTypes<{ params: object }, { data: object }>('UPDATE_NAME');
export const UPDATE_FIRST_LAST_NAME = createRequestTypes<{ data: object }, { data: object }>('UPDATE_FIRST_LAST_NAME');
export const IMPORT_MY_PROFILE = createRequestTypes<{ stagedUserId: string }, { data: object }>('IMPORT_MY_PROFILE');

/** Members whom the server is told to leave out of further suggestions. */
export const SAVE_FILTER_MEMBERIDS = createRequestTypes<{ ids: string | string[] }>('SAVE_FILTER_MEMBERIDS');
export const GET_SUGGESTS = createRequestTypes<object, { result: MemberSummary[] }>('GET_SUGGESTS');
export const GET_FILTER_SUGGESTS = createRequestTypes<
  { UserId: string },
  { params: { UserId: string; filterList: MemberSummary[] } }
>('GET_FILTER_SUGGESTS');

export interface PasswordChange {
  OldPassword: string;
  Password1: string;
  Password2: string;
  /** A signed-in member changes the password from the settings. */
  isLogin?: boolean;
}
export const RESET_USER_PASSWORD = createRequestTypes<
  { password: PasswordChange; resetPasswordLoading: boolean },
  { resetPasswordLoading: boolean }
>('RESET_USER_PASSWORD');

export const getProfile = (id?: string) => action(GET_PROFILE.REQUEST, { id });
export const getMyPoints = () => action(GET_MY_POINTS.REQUEST);
export const saveFilterMembers = (ids: string | string[]) => action(SAVE_FILTER_MEMBERIDS.REQUEST, { ids });
export const getSuggests = () => action(GET_SUGGESTS.REQUEST);
/** Asks for somebody in place of a suggested member. */
export const getFilterSuggests = (UserId: string) => action(GET_FILTER_SUGGESTS.REQUEST, { UserId });
export const resetUserPassword = (password: PasswordChange) =>
  action(RESET_USER_PASSWORD.REQUEST, { password, resetPasswordLoading: true });
