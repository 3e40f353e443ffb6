import { useSelector } from 'react-redux';
import type { CourseSummary } from '../../state/academy/courseSummary';
import type { RootState } from '../../state/rootReducer';

const MEMBERS_ONLY = 'HeadacheVideoControl';

/** The course belongs to a programme that the member does not take part in. */
export const useIsLocked = (course?: Pick<CourseSummary, 'RequirePermission'> | null) =>
  useSelector(
    ({ users }: RootState) => course?.RequirePermission === MEMBERS_ONLY && !users.permissions?.[MEMBERS_ONLY],
  );
