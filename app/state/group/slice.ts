import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { FeedItem } from '../feeds/feedItem';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import { createReducer, on } from '../requests';
import * as groups from './actions';
import type { GroupDetail, GroupMember, JoinApplication, OwnInstitution, UserInstitutions } from './groupDetail';

/** All that belongs to an institution whose page was opened. */
export interface GroupPage {
  groupDetail: Partial<GroupDetail>;
  groupDetailLoading: boolean;
  /** New alerts for those who look after it. */
  groupAlertNum: number;
  groupActivities: FeedItem[];
  groupActivitiesStatus: ListPageStatus;
  groupOpportunity: OpportunitySummary[];
  groupOpportunityStatus: ListPageStatus;
  totalJobs: number;
  /** The signed-in member first. */
  moderatorList: GroupMember[];
  loadingModeratorList: boolean;
  /** Applications to join that wait for an answer, and the list of all. */
  joinAssociationNum: number;
  applyMemberList: JoinApplication[];
  loadingApplyMember: boolean;
}
export const emptyGroupPage: GroupPage = {
  groupDetail: {},
  groupDetailLoading: true,
  groupAlertNum: 0,
  groupActivities: [],
  groupActivitiesStatus: LIST_PAGE_STATUS.LOADING,
  groupOpportunity: [],
  groupOpportunityStatus: LIST_PAGE_STATUS.LOADING,
  totalJobs: 0,
  moderatorList: [],
  loadingModeratorList: true,
  joinAssociationNum: 0,
  applyMemberList: [],
  loadingApplyMember: true,
};

export interface GroupState {
  pages: Record<string, GroupPage>;
  /** The institution whose page is in front. */
  currentGroupId: string;
  /** The institutions followed in this run, the latest last. */
  groupFollowList: string[];

  userInstitutions: UserInstitutions;
  /** They have not been read yet. */
  canLoadInstitutions: boolean;
  institutionsSummary: groups.InstitutionsSummary;
  /** New alerts by institution. */
  allNums: Record<string, number>;
}

const initialState: GroupState = {
  pages: {},
  currentGroupId: '',
  groupFollowList: [],
  userInstitutions: { Institution: {}, Associations: [] },
  canLoadInstitutions: true,
  institutionsSummary: {},
  allNums: {},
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
  on(groups.SET_CURRENT_GROUP, (state, { gId }) => {
    state.currentGroupId = gId;
  }),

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
  on(groups.UPDATE_LOGO_DATA.SUCCESS, (state, { result, groupId }) =>
    changeOwn(state, groupId, { LogoVersion: String(result.logoVersion), LogoFilename: result.filename }),
  ),
]);
