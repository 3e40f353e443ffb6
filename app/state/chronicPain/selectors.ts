/*
 * Reads the number of waiting phone consultations from the store.
 */
import type { RootState } from '../rootReducer';

export const getPhoneWaitingNumber = (state: RootState) => state.chronicPain.phoneWaitingNumber;
