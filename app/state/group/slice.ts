import type { Draft } from 'immer';
import { CREATE_POST, DELETE_FEED } from '../feeds/actions';
import { CreatorType } from '../feeds/feedEnums';
import { holds, mirrorItems } from '../feeds/itemMirrors';
import { putItem } from '../feeds/ownPosts';
import {
  CLOSE_OPPORTUNITY,
  CREATE_GLOBAL_OPPORTUNITY,
  PUBLISH_OPPORTUNITY,
  RECYCLE_OPPORTUNITY,
} from '../opportunity/actions';
import { StatusType } from '../opportunity/opportunityTypes';
import { mirrorGroupMembers, mirrorOpportunities } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { CREATE_OPPORTUNITY } from '../settings/actions';
import { familiesOf, keepError, recordsById } from '../sliceHandlers';
import * as groups from './actions';
import type { OwnInstitution, UserInstitutions } from './groupDetail';
import { emptyGroupPage, groupOf, type GroupPage, pageHandlers } from './groupPage';

export interface GroupState {
  pages: Record<string, GroupPage>;
  /** The institutions followed in this run, the latest last. */
  groupFollowList: string[];

  userInstitutions: UserInstitutions;
  /** They have not been read yet. */
  canLoadInstitutions: boolean;
  institutionsSummary: groups.InstitutionsSummary;
  /** New alerts by institution. */
  allNums: Record<string, number>;
  error: unknown;
}

const initialState: GroupState = {
  pages: {},
  groupFollowList: [],
  userInstitutions: { Institution: {}, Associations: [] },
  canLoadInstitutions: true,
  institutionsSummary: {},
  allNums: {},
  error: null,
};

const without = (list: string[], id: string) => list.filter((other) => other !== id);

const changeOwn = ({ userInstitutions }: Draft<GroupState>, id: string, changes: Partial<OwnInstitution>) => {
  const { Institution, Associations, OpenCustomers = [] } = userInstitutions;
  for (const own of [Institution, ...Associations, ...OpenCustomers]) {
    if (own.kqvId === id) Object.assign(own, changes);
  }
};

const setMaintain = (state: Draft<GroupState>, id: string, Maintain: boolean) => {
  changeOwn(state, id, { IsModerator: Maintain });
  const page = state.pages[id];
  if (page) page.groupDetail.CanDoList = { ...page.groupDetail.CanDoList, Maintain };
};

export const group = createReducer<GroupState>(initialState, [
  // Pages can lie one over the other: whatever arrives goes to that of the institution it names.
  ...recordsById<GroupState, GroupPage>('pages', emptyGroupPage, groupOf, pageHandlers),

  // What is published in an institution's name shows on its page at once.
  on(CREATE_POST.SUCCESS, ({ pages }, { item }) => {
    const page = item.CreatorType === CreatorType.Institution && pages[item.Institution?.Id ?? ''];
    if (!page) return;
    putItem(page.groupActivities, item);
    page.totalFeeds += 1;
  }),
  on(DELETE_FEED.SUCCESS, ({ pages }, { feedItemId }) => {
    for (const page of Object.values(pages)) {
      if (holds(page.groupActivities, feedItemId)) page.totalFeeds = Math.max(0, page.totalFeeds - 1);
    }
  }),
  on(
    [CREATE_OPPORTUNITY.SUCCESS, CREATE_GLOBAL_OPPORTUNITY.SUCCESS, PUBLISH_OPPORTUNITY.SUCCESS],
    ({ pages }, { data }) => {
      const page = data.Status === StatusType.Active && pages[data.Institution?.Id ?? ''];
      if (!page) return;
      const others = page.groupOpportunity.filter(({ kqvId }) => kqvId !== data.kqvId);
      if (others.length === page.groupOpportunity.length) page.totalJobs += 1;
      page.groupOpportunity = [data, ...others];
    },
  ),
  on([RECYCLE_OPPORTUNITY.SUCCESS, CLOSE_OPPORTUNITY.SUCCESS], ({ pages }, { oId }) => {
    for (const page of Object.values(pages)) {
      if (page.groupOpportunity.some(({ kqvId }) => kqvId === oId)) page.totalJobs = Math.max(0, page.totalJobs - 1);
    }
  }),
  ...mirrorItems<GroupState>(({ pages }) => Object.values(pages).map(({ groupActivities }) => groupActivities)),
  ...mirrorOpportunities<GroupState>(({ pages }) =>
    Object.values(pages).map(({ groupOpportunity }) => groupOpportunity),
  ),

  ...mirrorGroupMembers<GroupState>(({ pages }) => Object.values(pages).map(({ groupMembers }) => groupMembers)),

  // A follow shows at once; when the server refuses, the list turns back.
  on([groups.FOLLOW_GROUP.REQUEST, groups.UNFOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = [...without(state.groupFollowList, gId), gId];
  }),
  on([groups.UNFOLLOW_GROUP.REQUEST, groups.FOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = without(state.groupFollowList, gId);
  }),

  on(groups.GET_USER_INSTITUTIONS.SUCCESS, (state, { userInstitutions }) => {
    state.userInstitutions = userInstitutions;
    state.canLoadInstitutions = false;
  }),
  on(groups.GET_USER_INSTITUTIONS.FAILURE, (state) => {
    state.canLoadInstitutions = false;
  }),
  on(groups.GET_USER_INSTITUTIONS_SUMMARY.SUCCESS, (state, { institutionsSummary }) => {
    state.institutionsSummary = institutionsSummary;
  }),
  on(groups.GET_USER_INSTITUTIONS_BELL_ALERT_NUMS.SUCCESS, (state, { allNums }) => {
    state.allNums = allNums;
  }),
  on(groups.SET_MODERATOR_AUTH.REQUEST, (state, { rgId }) => {
    if (rgId) setMaintain(state, rgId, true);
  }),
  on(groups.NO_MODERATOR_AUTH.REQUEST, (state, { rgId }) => {
    if (!rgId) return;
    setMaintain(state, rgId, false);
    state.allNums[rgId] = 0;
  }),
  on(groups.QUIT_MODERATORS.SUCCESS, (state, { params }) => setMaintain(state, params.RepGroupId, false)),
  on(groups.UPDATE_LOGO.SUCCESS, (state, { result, groupId }) => {
    const logo = { LogoVersion: String(result.LogoVersion) };
    changeOwn(state, groupId, logo);
    Object.assign(state.pages[groupId]?.groupDetail ?? {}, logo);
  }),
  on(groups.UPDATE_LOGO_DATA.SUCCESS, (state, { result, groupId }) => {
    const logo = { LogoVersion: String(result.logoVersion), LogoFilename: result.filename };
    changeOwn(state, groupId, logo);
    Object.assign(state.pages[groupId]?.groupDetail ?? {}, logo);
  }),

  keepError(familiesOf(groups)),
]);
