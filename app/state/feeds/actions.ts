import { action, createRequestTypes } from '../requests';

export const GET_FEEDS = createRequestTypes<{ data?: { skip?: number; rf?: boolean } }, { list: object[]; skip?: number }>('GET_FEEDS');
export const CREATE_POST = createRequestTypes<{ data: object }, { data: object }>('CREATE_POST');
export const SET_SCROLL_TOP = createRequestTypes<{ isScrollToTop: boolean }>('SET_SCROLL_TOP');

export const getFeeds = (data?: { skip?: number; rf?: boolean }) => action(GET_FEEDS.REQUEST, { data });
export const setScrollTop = (isScrollToTop: boolean) => action(SET_SCROLL_TOP.REQUEST, { isScrollToTop });
