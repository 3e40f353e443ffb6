import { action, createRequestTypes } from '../requests';

export const GET_SUMMARY = createRequestTypes<{ mId?: string }, { data: object }>('GET_SUMMARY');
export const GET_RECENT_CONTACTS = createRequestTypes<
  { params: { skip?: number; take?: number } },
  { list: object[]; skip: number; canLoadMoreRecent: boolean }
>('GET_RECENT_CONTACTS');

export const getSummary = (mId?: string) => action(GET_SUMMARY.REQUEST, { mId });
export const getRecentContacts = (params: { skip?: number; take?: number }) => action(GET_RECENT_CONTACTS.REQUEST, { params });
