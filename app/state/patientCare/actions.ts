import { action, createRequestTypes } from '../requests';

export const GET_PENDING_PATIENT_NUMBER = createRequestTypes('GET_PENDING_PATIENT_NUMBER');
export const GET_COUNT_CONSULTATION_MESSAGES = createRequestTypes('GET_COUNT_CONSULTATION_MESSAGES');
export const UPDATE_CONSULTATION_MESSAGE = createRequestTypes<{ cId?: string }>('UPDATE_CONSULTATION_MESSAGE');
export const COUNT_TODAY_NEW_PATIENTS = createRequestTypes('COUNT_TODAY_NEW_PATIENTS');

export const getPendingPatientNumber = () => action(GET_PENDING_PATIENT_NUMBER.REQUEST);
export const getCountConsultationMessages = () => action(GET_COUNT_CONSULTATION_MESSAGES.REQUEST);
export const updateConsultationMessage = (cId?: string) => action(UPDATE_CONSULTATION_MESSAGE.REQUEST, { cId });
export const countTodayNewPatients = () => action(COUNT_TODAY_NEW_PATIENTS.REQUEST);
