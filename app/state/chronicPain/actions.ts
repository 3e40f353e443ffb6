import { action, createRequestTypes } from '../requests';

export const GET_TO_LIST_ALL_NUMBER = createRequestTypes('GET_TO_LIST_ALL_NUMBER');

export const getToDoListAllNumber = () => action(GET_TO_LIST_ALL_NUMBER.REQUEST);
