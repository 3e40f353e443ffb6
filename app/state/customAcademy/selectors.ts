import type { RootState } from '../rootReducer';

/** An academy is open, on whichever page. */
export const getAcademyPageFocusValue = (state: RootState) => state.customAcademy.focusedAcademyCount > 0;
