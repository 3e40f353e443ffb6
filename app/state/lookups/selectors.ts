/*
 * Reads of `commonData` by which the paging in `workers.ts` counts its rows.
 */
import type { RootState } from '../rootReducer';

export const getCountryList = (state: RootState) => state.commonData.countries;
export const getGroupLookUpList = (state: RootState) => state.commonData.myGroups;
