import { action, createRequestTypes } from '../requests';

export const GET_USER_INSTITUTIONS_SUMMARY = createRequestTypes<object, { data: object }>('GET_USER_INSTITUTIONS_SUMMARY');
export const NO_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('NO_MODERATOR_AUTH');
export const SET_MODERATOR_AUTH = createRequestTypes<{ rgId?: string }>('SET_MODERATOR_AUTH');
export const ADD_JOIN_ASSOCIATION_NUM = createRequestTypes<{ aId?: string }>('ADD_JOIN_ASSOCIATION_NUM');

export const getUserInstitutionsSummary = () => action(GET_USER_INSTITUTIONS_SUMMARY.REQUEST);
export const noModeratorAuth = (rgId?: string) => action(NO_MODERATOR_AUTH.REQUEST, { rgId });
export const setModeratorAuth = (rgId?: string) => action(SET_MODERATOR_AUTH.REQUEST, { rgId });
export const addJoinAssociationNum = (aId?: string) => action(ADD_JOIN_ASSOCIATION_NUM.REQUEST, { aId });
