/*
 * Keeps the state of one institution's page and the handlers that change it as requests start,
 * succeed or fail. `groupOf` finds the institution that an action concerns, and the handlers write
 * to the Immer draft of a single page. Following, joining and answering or archiving applications
 * show at REQUEST and are taken back at FAILURE, while edits, claims and changes of moderators
 * wait for SUCCESS. Some actions have more than one handler, such as one for a list's rows and one
 * for its total, and all of these have to run.
 */
import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { FeedItem } from '../feeds/feedItem';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import { pagedList } from '../pagedList';
import { type Handler, on } from '../requests';
import { loadingFlag } from '../sliceHandlers';
import * as groups from './actions';
import { ApplicationMemberStatus, type ApplicationMemberStatusName } from './groupConstants';
import type { GroupDetail, GroupMember, JoinApplication } from './groupDetail';

/** All that belongs to an institution whose page was opened. */
export interface GroupPage {
  groupDetail: Partial<GroupDetail>;
  groupDetailLoading: boolean;
  /** New alerts for those who look after it. */
  groupAlertNum: number;
  groupActivities: FeedItem[];
  groupActivitiesStatus: ListPageStatus;
  /** How many have been posted since the page was first opened, less those deleted. */
  totalFeeds: number;
  groupOpportunity: OpportunitySummary[];
  groupOpportunityStatus: ListPageStatus;
  totalJobs: number;
  groupMembers: GroupMember[];
  groupMembersStatus: ListPageStatus;
  /** Missing until they have been read. */
  totalGroupMembers: number | null;
  /** The signed-in member first. */
  moderatorList: GroupMember[];
  loadingModeratorList: boolean;
  /** Members who may be appointed. */
  moderatorCandidates: GroupMember[];
  moderatorCandidatesStatus: ListPageStatus;
  /** Applications to join that wait for an answer, and the list of all. */
  joinAssociationNum: number;
  applyMemberList: JoinApplication[];
  /**
   * The server's total of applications, not of members; those are counted in `totalGroupMembers`
   * and `groupDetail.CountMembers`. Answering or archiving an application leaves it as it is.
   */
  totalMembers: number;
  loadingApplyMember: boolean;
}
/**
 * The flags start as loading, so that a page is not taken for an empty one before its first reply.
 * A reset puts these very objects into a page, so handlers may change them only through the draft;
 * otherwise the defaults themselves would change.
 */
export const emptyGroupPage: GroupPage = {
  groupDetail: {},
  groupDetailLoading: true,
  groupAlertNum: 0,
  groupActivities: [],
  groupActivitiesStatus: LIST_PAGE_STATUS.LOADING,
  totalFeeds: 0,
  groupOpportunity: [],
  groupOpportunityStatus: LIST_PAGE_STATUS.LOADING,
  totalJobs: 0,
  groupMembers: [],
  groupMembersStatus: LIST_PAGE_STATUS.LOADING,
  totalGroupMembers: null,
  moderatorList: [],
  loadingModeratorList: true,
  moderatorCandidates: [],
  moderatorCandidatesStatus: LIST_PAGE_STATUS.LOADING,
  joinAssociationNum: 0,
  applyMemberList: [],
  totalMembers: 0,
  loadingApplyMember: true,
};

/** Whether the member is known not to look after the institution. Until its page has been read, nobody knows. */
export const isNoModerator = ({ CanDoList }: Partial<GroupDetail> = {}) => Boolean(CanDoList && !CanDoList.Maintain);

const follow = ({ groupDetail }: Draft<GroupPage>, FollowingGroup: boolean) => {
  // A missing count is taken as 0, and the result never drops below 0: on unfollowing, 2 becomes 1
  // and 0 stays 0.
  const FollowerNumber = Math.max(0, (groupDetail.FollowerNumber ?? 0) + (FollowingGroup ? 1 : -1));
  Object.assign(groupDetail, { FollowingGroup, FollowerNumber });
};

/** Sets the status of an application, and corrects the counts. A refused answer sets the status back. */
const decide = (page: Draft<GroupPage>, id: string | undefined, Status: ApplicationMemberStatusName) => {
  const { groupDetail } = page;
  for (const application of page.applyMemberList) {
    if (application.kqvId !== id) continue;
    // The new and the old status, as 1 for approved and 0 for anything else, read before `Status`
    // is overwritten. Pending to Approved gives 1 - 0, one member more; a refused approval gives 0
    // - 1, one fewer; a denial gives 0 - 0, no change.
    const joined = [Status, application.Status].map((status) => Number(status === ApplicationMemberStatus.Approved));
    if (groupDetail.CountMembers) groupDetail.CountMembers += joined[0] - joined[1];
    application.Status = Status;
  }
  // Pending is set here only when an answer was refused, so the application waits again. The
  // number is read by a request of its own and changes even if the application is not in the list.
  page.joinAssociationNum += Status === ApplicationMemberStatus.Pending ? 1 : -1;
};

const userOf = ({ UserId }: GroupMember) => UserId;

/**
 * Newest first. A missing date parses to NaN, which `sort` treats as a tie.
 */
const byDate = (one: JoinApplication, other: JoinApplication) =>
  Date.parse(other.CreatedDate ?? '') - Date.parse(one.CreatedDate ?? '');

/**
 * The order decides when several names are present. An action's own fields are searched first,
 * then `data`, then `params`, each in this order, and the first id found wins: `{ params: {
 * RepGroupId: 'below' } }` gives 'below'.
 */
const NAMES = ['gId', 'rgId', 'aId', 'groupId', 'repGroupId', 'RepGroupId'] as const;
type Named = Partial<Record<(typeof NAMES)[number], string>>;

/**
 * The id of the institution that an action is about. Requests have several names for it, among their fields or one
 * level below.
 */
export const groupOf = ({ data, params, ...fields }: Named & { data?: Named; params?: Named }) =>
  [fields, data, params].flatMap((place) => NAMES.map((name) => place?.[name])).find(Boolean);

/** These change the page of the institution that an action is about. */
export const pageHandlers: Handler<GroupPage>[] = [
  on(groups.GET_GROUP.REQUEST, (page, { isNews }) => {
    // A request marked `isNews` fetches the record without showing the page as loading.
    if (!isNews) page.groupDetailLoading = true;
  }),
  on([groups.GET_GROUP.SUCCESS, groups.GET_GROUP.FAILURE], (page) => {
    page.groupDetailLoading = false;
  }),
  on(groups.GET_GROUP.SUCCESS, (page, { groupDetail }) => {
    // Replaces the whole record, so whatever was set ahead of a reply gives way to what the server
    // sent.
    page.groupDetail = groupDetail;
  }),
  on(groups.RESET_GROUP_DATA.REQUEST, (page, { data }) => {
    const { groupDetail, groupAlertNum, groupActivities } = emptyGroupPage;
    // `data` is spread last, so what the caller held wins over the defaults. Fields named in
    // neither, such as the members, stay as they are.
    Object.assign(page, { groupDetail, groupAlertNum, groupActivities, ...data });
  }),
  on([groups.FOLLOW_GROUP.REQUEST, groups.UNFOLLOW_GROUP.FAILURE], (page) => follow(page, true)),
  on([groups.UNFOLLOW_GROUP.REQUEST, groups.FOLLOW_GROUP.FAILURE], (page) => follow(page, false)),
  on(groups.CLAIM_GROUP.SUCCESS, ({ groupDetail }) => {
    groupDetail.CanDoList = { ...groupDetail.CanDoList, Claim: false };
  }),

  ...loadingFlag<GroupPage>(groups.GET_ASSOCIATION_MEMBER_APPLICATIONS, 'loadingApplyMember'),
  on(groups.GET_ASSOCIATION_MEMBER_APPLICATIONS.SUCCESS, (page, { Total, Petitions }) => {
    page.totalMembers = Total;
    page.applyMemberList = Petitions;
  }),
  on(groups.APPROVE_ASSOCIATION_MEMBER_APPLICATION.REQUEST, (page, { pId }) =>
    decide(page, pId, ApplicationMemberStatus.Approved),
  ),
  on(groups.APPROVE_ASSOCIATION_MEMBER_APPLICATION.FAILURE, (page, { pId }) =>
    decide(page, pId, ApplicationMemberStatus.Pending),
  ),
  on(groups.DENY_ASSOCIATION_MEMBER_APPLICATION.REQUEST, (page, { objMsg }) =>
    decide(page, objMsg.PetitionId, ApplicationMemberStatus.Denied),
  ),
  on(groups.DENY_ASSOCIATION_MEMBER_APPLICATION.FAILURE, (page, { objMsg }) =>
    decide(page, objMsg?.PetitionId, ApplicationMemberStatus.Pending),
  ),
  on(groups.ARCHIVE_ASSOCIATION_MEMBER_APPLICATION.REQUEST, (page, { item }) => {
    page.applyMemberList = page.applyMemberList.filter(({ kqvId }) => kqvId !== item.kqvId);
  }),
  on(groups.ARCHIVE_ASSOCIATION_MEMBER_APPLICATION.FAILURE, (page, { item }) => {
    // A failure may come without its item, and then there is nothing to put back. Sorting restores
    // the place: an application of 8 March returns between those of 9 and 7 March.
    if (item) page.applyMemberList = [...page.applyMemberList, item].sort(byDate);
  }),

  on(groups.GET_USER_GROUP_ALERT_NUM.SUCCESS, (page, { num }) => {
    page.groupAlertNum = num;
  }),
  on(groups.JOIN_ASSOCIATION.REQUEST, ({ groupDetail }) => {
    groupDetail.IsPendingMember = true;
  }),
  on(groups.JOIN_ASSOCIATION.FAILURE, ({ groupDetail }) => {
    groupDetail.IsPendingMember = false;
  }),

  on(groups.ADD_JOIN_ASSOCIATION_NUM.REQUEST, (page) => {
    page.joinAssociationNum += 1;
  }),
  on(groups.COUNT_JOIN_ASSOCIATION_APPLICATIONS.SUCCESS, (page, { count }) => {
    page.joinAssociationNum = count;
  }),

  ...pagedList<GroupPage>(
    groups.GET_GROUP_NEWSFEED,
    'groupActivities',
    'groupActivitiesStatus',
    ({ FeedItemId }: FeedItem) => FeedItemId,
  ),
  ...pagedList<GroupPage>(
    groups.GET_GROUP_OPPORTUNITY,
    'groupOpportunity',
    'groupOpportunityStatus',
    ({ kqvId }: OpportunitySummary) => kqvId,
  ),
  on(groups.GET_GROUP_OPPORTUNITY.SUCCESS, (page, { total = 0 }) => {
    page.totalJobs = total;
  }),
  ...pagedList<GroupPage>(groups.GET_ASSOCIATION_MEMBERS, 'groupMembers', 'groupMembersStatus', userOf),
  on(groups.GET_ASSOCIATION_MEMBERS.SUCCESS, (page, { total = 0 }) => {
    // Turns null into a number; a reply without a total counts as 0, not as unread.
    page.totalGroupMembers = total;
  }),

  ...pagedList<GroupPage>(groups.GET_MODERATORS_CANDIDATES, 'moderatorCandidates', 'moderatorCandidatesStatus', userOf),
  ...loadingFlag<GroupPage>(groups.GET_MODERATORS, 'loadingModeratorList'),
  on(groups.GET_MODERATORS.SUCCESS, (page, { list, currentUserId }) => {
    const isOwn = ({ UserId }: GroupMember) => UserId === currentUserId;
    // The two filters keep the server's order among the others. If the member is not on the list,
    // it stays as it was sent.
    page.moderatorList = [...list.filter(isOwn), ...list.filter((moderator) => !isOwn(moderator))];
  }),
  on(groups.ADD_MODERATOR.SUCCESS, ({ moderatorList }, { userData }) => void moderatorList.push(userData)),
  on([groups.REMOVE_MODERATORS.SUCCESS, groups.QUIT_MODERATORS.SUCCESS], (page, { userId }) => {
    page.moderatorList = page.moderatorList.filter(({ UserId }) => UserId !== userId);
  }),
  on(groups.UPDATE_INFO.SUCCESS, (page, { params }) => {
    const { selectEmployeeSize, Intro, ...others } = params;
    // Later sources win: `others` still holds `EmployeeSize` as a plain name, which the chosen
    // option replaces. `Intro` is merged by language, so saving `en` keeps `zh`.
    Object.assign(page.groupDetail, others, {
      EmployeeSize: selectEmployeeSize,
      Intro: { ...page.groupDetail.Intro, ...Intro },
    });
  }),
  on(groups.APPOINT_MODERATOR.SUCCESS, (page, { userItem, UserId }) => {
    // Both lists change in the same step, so the person is not seen as moderator and candidate at
    // once.
    page.moderatorList.push(userItem);
    page.moderatorCandidates = page.moderatorCandidates.filter((candidate) => candidate.UserId !== UserId);
  }),
  on(groups.DISMISS_MODERATOR.SUCCESS, (page, { UserId }) => {
    page.moderatorList = page.moderatorList.filter((moderator) => moderator.UserId !== UserId);
  }),
];
