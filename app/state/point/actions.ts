import { action, createRequestTypes } from '../requests';

export const GET_CHECK_IN_PENDING = createRequestTypes<object, { checkInPending: boolean }>('GET_CHECK_IN_PENDING');

export const getCheckInPending = () => action(GET_CHECK_IN_PENDING.REQUEST);
