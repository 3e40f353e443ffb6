import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ExperienceGroup } from '../../../state/experience/records';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { getMyRepGroups, type RepresentedGroups } from '../../../state/lookups/actions';
import type { RootState } from '../../../state/rootReducer';
import { useReconnected } from '../../../utils/useReconnected';

type Represented = NonNullable<RepresentedGroups['RepGroups']>[number];

export const asInstitution = ({ kqvId, GroupName }: Represented): ExperienceGroup => ({ Id: kqvId, Name: GroupName });

interface Options {
  /** Picked here, or that of the edited opportunity. */
  chosen: ExperienceGroup | undefined;
  isEdited: boolean;
  /** The member posts for any institution. */
  isGlobal: boolean;
  groupDetail?: Pick<GroupDetail, 'kqvId' | 'GroupName'>;
}

/** The institution that offers the opportunity, and whether the member has to choose it. */
export function useInstitution({ chosen, isEdited, isGlobal, groupDetail }: Options) {
  const dispatch = useDispatch();
  const { Number: count, RepGroups: represented = [] } = useSelector(
    ({ commonData }: RootState) => commonData.myRepGroups,
  );
  const isAsked = !isGlobal && !groupDetail;
  useEffect(() => {
    if (isAsked) dispatch(getMyRepGroups());
  }, [isAsked, dispatch]);
  useReconnected(() => {
    if (isAsked && count === undefined) dispatch(getMyRepGroups());
  });

  const given = isGlobal ? undefined : groupDetail && asInstitution(groupDetail as Represented);
  const only = !isGlobal && count === 1 && represented[0] ? asInstitution(represented[0]) : undefined;
  // What an opportunity was begun for stays, whatever the member represents by now.
  const institution = given ?? (isEdited ? (chosen ?? only) : (only ?? chosen));
  return {
    institution,
    id: institution?.Id,
    represented,
    isGlobal,
    isFixed: isEdited || Boolean(given ?? only),
    /** It can be published. A member who posts for anybody may also have typed a name. */
    isSettled: isGlobal ? Boolean(institution?.Name) : isEdited || Boolean(institution?.Id),
  };
}
