import type { RootState } from '../rootReducer';
import type { GroupDetail } from './groupDetail';

const NONE: Partial<GroupDetail> = {};

/** The institution whose page is in front; empty until its record is there. */
export const getCurrentGroup = ({ group: { pages, currentGroupId } }: RootState) =>
  pages[currentGroupId]?.groupDetail ?? NONE;
