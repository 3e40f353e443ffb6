/*
 * Defines the requests of the doctor's studio: its banner, counters, practice and unread mark. The
 * creators at the end only build the REQUEST action; a worker then calls the server, and what it
 * returns reaches the reducer with SUCCESS. The second type parameter of a request is therefore
 * the contract between worker and reducer.
 */
import type { SpotEvent } from '../feeds/spotEvent';
import type { ConsultationOperateType } from '../patientCare/consultationConstants';
import { action, actionType, createRequestTypes, quietly } from '../requests';
import type { PracticeInfo, PracticeInfoUpdate } from './practiceInfo';

/** How many consultations wait for the doctor, and how many are in progress. */
export interface ToDoNumbers {
  waitingNumber: number;
  inProgressNumber: number;
  phoneWaitingNumber: number;
  phoneInProgressNumber: number;
}

export const GET_CHRONIC_PAIN_BANNER = createRequestTypes<object, { bannerList: SpotEvent[] }>(
  'GET_CHRONIC_PAIN_BANNER',
);
/**
 * The four counters arrive together in one SUCCESS, so they are replaced as a set.
 */
export const GET_TO_LIST_ALL_NUMBER = createRequestTypes<object, ToDoNumbers>('GET_TO_LIST_ALL_NUMBER');
export const GET_PRACTICE_INFO = createRequestTypes<object, { practiceInfo: PracticeInfo | null }>('GET_PRACTICE_INFO');
export const UPDATE_PRACTICE_INFO = createRequestTypes<
  { params: PracticeInfoUpdate },
  { practiceInfo: PracticeInfo | null }
>('UPDATE_PRACTICE_INFO');
export const GET_CARE_SUMMARY_UNREAD = createRequestTypes<object, { careSummaryUnread: boolean }>(
  'GET_CARE_SUMMARY_UNREAD',
);
export const RESET_CARE_SUMMARY_UNREAD = createRequestTypes('RESET_CARE_SUMMARY_UNREAD');
/** The doctor has done something with a consultation: the counters follow without asking the server. */
export const SYNC_RECEIVE_PATIENT_NUMS = actionType<{ operate?: ConsultationOperateType }>('SYNC_RECEIVE_PATIENT_NUMS');

export const getChronicPainBanner = () => action(GET_CHRONIC_PAIN_BANNER.REQUEST);
/**
 * A failed count shows no toast, which the test of this folder checks; the counters then keep
 * their old values.
 */
export const getToDoListAllNumber = () => quietly(action(GET_TO_LIST_ALL_NUMBER.REQUEST));
export const getPracticeInfo = () => action(GET_PRACTICE_INFO.REQUEST);
/**
 * The update answers with the whole practice, which replaces the held one unless it is null.
 */
export const updateMyPracticeInfo = (params: PracticeInfoUpdate) => action(UPDATE_PRACTICE_INFO.REQUEST, { params });
export const getCareSummaryUnread = () => quietly(action(GET_CARE_SUMMARY_UNREAD.REQUEST));
export const resetCareSummaryUnread = () => action(RESET_CARE_SUMMARY_UNREAD.REQUEST);
