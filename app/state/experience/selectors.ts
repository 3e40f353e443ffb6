import type { RootState } from '../rootReducer';

export const getPublicationList = (state: RootState) => state.experience.publications;
