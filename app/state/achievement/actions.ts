import type { PageFamily } from '../pagedList';
import type { ResumeQuery } from '../profile/serverRequests';
import { action, createRequestTypes } from '../requests';
import type { Award } from './award';

type Removed = { id: { AwardId: string } };

export const GET_USER_AWARDS: PageFamily<{ data?: ResumeQuery }, Award> = createRequestTypes('GET_USER_AWARDS');
/** `isModify` is the id of a changed award, and missing for a new one. */
export const SAVE_AWARD = createRequestTypes<{ award: Award }, { data: Award; isModify?: string }>('SAVE_AWARD');
/** `data` comes back into the list when the server refuses. */
export const REMOVE_AWARD = createRequestTypes<Removed & { data: Award }, Removed>('REMOVE_AWARD');

export const getUserAwards = (data?: ResumeQuery) => action(GET_USER_AWARDS.REQUEST, { data });
export const saveAward = (award: Award) => action(SAVE_AWARD.REQUEST, { award });
export const removeAward = (id: { AwardId: string }, data: Award) => action(REMOVE_AWARD.REQUEST, { id, data });
