import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { ExperienceGroup } from '../../../state/experience/records';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { getMyRepGroups, type RepresentedGroups } from '../../../state/lookups/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useReconnected } from '../../../utils/useReconnected';

type Represented = NonNullable<RepresentedGroups['RepGroups']>[number];

export const asInstitution = ({ kqvId, GroupName }: Represented): ExperienceGroup => ({ Id: kqvId, Name: GroupName });

interface Options {
  /**
   * The institution of the edited opportunity. It stays, even if the member now represents another one. A draft may
   * have none yet.
   */
  kept: ExperienceGroup | undefined;
  /** Picked here. */
  chosen: ExperienceGroup | undefined;
  /** The member posts for any institution. */
  isGlobal: boolean;
  groupDetail?: Pick<GroupDetail, 'kqvId' | 'GroupName'>;
}

/** The institution that offers the opportunity, and whether the member has to choose it. */
export function useInstitution({ kept, chosen, isGlobal, groupDetail }: Options) {
  const { dispatch, getState } = useStore<RootState>();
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
  const fixed = kept ?? given ?? only;
  const institution = fixed ?? chosen;
  return {
    institution,
    id: institution?.Id,
    isGlobal,
    isFixed: Boolean(fixed),
    /** The member represents none. */
    hasNoChoice: count === 0,
    async loadChoices() {
      if (count === undefined) await ask(dispatch, getMyRepGroups());
      return getState().commonData.myRepGroups.RepGroups ?? [];
    },
    /**
     * The institution is set, so the opportunity can be published. A member who posts for any institution may also have
     * typed a name.
     */
    isSettled: Boolean(kept || (isGlobal ? institution?.Name : institution?.Id)),
  };
}
