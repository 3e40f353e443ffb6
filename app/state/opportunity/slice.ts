/*
 * Keeps the member's view of opportunities and applications: the public feed, the posted ones, the
 * applications sent and received, those to one opportunity, the pages opened and the numbers of
 * unread news. Requests mostly prepare a list or apply a change at once, and successes store what
 * the workers bring back. Several entries may listen to the same action, so its full effect is the
 * sum of them, with `pagedList` handling the rows and the loading status of each list. Handlers
 * write to an immer draft. One application can stand in several lists, so changes to it are
 * applied by id in each list concerned.
 */
import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { ADD_INBOUND_UNREAD_NUM, ADD_OUTBOUND_UNREAD_NUM } from '../notifications/actions';
import { pagedList } from '../pagedList';
import { mirrorOpportunities } from '../recordMirrors';
import { createReducer, on } from '../requests';
import { CREATE_OPPORTUNITY } from '../settings/actions';
import { familiesOf, keepError } from '../sliceHandlers';
import * as ask from './actions';
import type { Application, ApplicationDetail, UnreadNumbers } from './application';
import type { OpportunitySummary, PostedOpportunity } from './opportunitySummary';
import { ApplyStatus, type OpportunityStatus, StatusType } from './opportunityTypes';

export interface OpportunityState {
  dataList: OpportunitySummary[];
  dataListStatus: ListPageStatus;
  /** What the list was asked for last, so that it can be read anew. */
  askedOpportunities: ask.OpportunityQuery;
  /** The kind of those held; missing for all kinds. */
  dataListType?: string;

  /** The member's own opportunities of one status. */
  myList: PostedOpportunity[];
  myListStatus: ListPageStatus;
  /**
   * Empty until a first page has been asked for; until then `putPosted` accepts a record of either
   * status.
   */
  myOpportunityStatus: OpportunityStatus | '';
  /** How many there are in all of those read last, in either list. */
  total: number;

  /** The applications that the member sent, and those received; an empty status stands for all. */
  appliedList: Application[];
  appliedListStatus: ListPageStatus;
  /**
   * Written when an answer arrives, so it describes the rows held and not the ones being asked
   * for.
   */
  appliedStatus: string;
  receivedList: Application[];
  receivedListStatus: ListPageStatus;
  /**
   * Written together with the emptying of the list when a first page is requested, unlike
   * `appliedStatus`.
   */
  receivedStatus: string;

  /** The applications to one opportunity. */
  applications: Application[];
  applicationsStatus: ListPageStatus;
  /** Missing until they have been read. */
  totalApplications: number | null;
  /**
   * The id of the opportunity whose applications are held or being read. A request for another id
   * empties the list.
   */
  applicationsOf?: string;

  /** Those whose pages were opened, by their ids. */
  applicationDetail: Record<string, ApplicationDetail>;
  /**
   * True from the request of `NEW_APPLICANT_COMMENT` until its success.
   */
  newApplicantComment: boolean;

  /**
   * `Total` is a number of its own and is not worked out from the numbers by status; handlers may
   * change one without the other.
   */
  appliedUnreadNum: UnreadNumbers;
  receivedUnreadNum: UnreadNumbers;
  mySendApplicationNum: number;
  /** Opportunities whose pages are to close, by their ids. */
  deleted: Record<string, true>;
  /** By opportunity. */
  contentTranslated: Record<string, ask.OpportunityTranslation>;
  error?: unknown;
}

/**
 * Both fields of unread numbers start from this one object. Immer copies on a write, so a change
 * to one field leaves the other as it was.
 */
const nothingNew: UnreadNumbers = { Total: 0, New: 0, InProgress: 0, OfferMade: 0, OfferAccepted: 0 };

const initialState: OpportunityState = {
  dataList: [],
  dataListStatus: LIST_PAGE_STATUS.LOADING,
  askedOpportunities: {},
  myList: [],
  myListStatus: LIST_PAGE_STATUS.LOADING,
  myOpportunityStatus: '',
  total: 0,
  appliedList: [],
  appliedListStatus: LIST_PAGE_STATUS.LOADING,
  appliedStatus: '',
  receivedList: [],
  receivedListStatus: LIST_PAGE_STATUS.LOADING,
  receivedStatus: '',
  applications: [],
  applicationsStatus: LIST_PAGE_STATUS.LOADING,
  totalApplications: null,
  applicationDetail: {},
  newApplicantComment: false,
  appliedUnreadNum: nothingNew,
  receivedUnreadNum: nothingNew,
  mySendApplicationNum: 0,
  deleted: {},
  contentTranslated: {},
};

type ReadField = 'appliedUnreadNum' | 'receivedUnreadNum';

/** Marks the news on an application as read, in the numbers and in its row. */
const read = (state: Draft<OpportunityState>, field: ReadField, rows: Draft<Application>[], opened: Application) => {
  const numbers = state[field];
  // The number comes from the application that is passed in, not from the row, so the caller has
  // to pass it as it was before its news was read.
  const UnreadNum = opened.UnreadNum ?? 0;
  const status = opened.Status?.Name;
  // With a total of 4, 1 for `InProgress` and 3 unread items on an application in progress, the
  // total becomes 1 and the status number stops at 0 instead of -2.
  numbers.Total = Math.max(0, numbers.Total - UnreadNum);
  if (status) numbers[status] = Math.max(0, (numbers[status] ?? 0) - UnreadNum);
  for (const row of rows) if (row.kqvId === opened.kqvId) row.UnreadNum = 0;
};

const idOf = ({ kqvId }: { kqvId: string }) => kqvId;

/**
 * Gives a new array and leaves the old one alone, so the result has to be assigned. An id that is
 * not there changes nothing in the rows.
 */
const without = <Row extends { kqvId: string }>(rows: Row[], id: string) => rows.filter(({ kqvId }) => kqvId !== id);

/**
 * Brings a record to the top of the posted list if the list shows its status. A published record leaves any other list.
 * Saving does not take a published one back, so it stays in the list of active ones.
 */
function putPosted(state: Draft<OpportunityState>, record: PostedOpportunity, status: OpportunityStatus) {
  const shown = state.myOpportunityStatus;
  // The old row goes first, so that an edited opportunity does not stand in the list twice.
  const others = without(state.myList, record.kqvId);
  // The status passed in overrides whatever the record itself carries.
  if (!shown || shown === status) state.myList = [{ ...record, Status: status }, ...others];
  else if (status === StatusType.Active) state.myList = others;
}

export const opportunity = createReducer<OpportunityState>(initialState, [
  on(ask.GET_OPPORTUNITIES.REQUEST, (state, { data }) => {
    // The whole query is kept, including the `skip` of a later page. Whoever repeats it from the
    // top has to set `skip` to 0.
    state.askedOpportunities = data;
  }),
  on(ask.GET_OPPORTUNITIES.SUCCESS, (state, { data }) => {
    // Set on success only, so that a later failure can compare the kind asked for with the kind of
    // the rows still held.
    state.dataListType = data.tp;
  }),
  // Opportunities of another kind stay while new ones are read, but not if that fails.
  on(ask.GET_OPPORTUNITIES.FAILURE, (state, { data }) => {
    // If conferences are held and a request for speeches fails, the list is emptied; if a further
    // page of conferences fails, they stay. A missing kind and an empty one count as the same.
    if ((data?.tp || '') !== (state.dataListType || '')) state.dataList = [];
  }),
  ...pagedList<OpportunityState>(ask.GET_OPPORTUNITIES, 'dataList', 'dataListStatus', idOf),
  ...mirrorOpportunities<OpportunityState>(({ dataList }) => [dataList]),

  on(ask.GET_MY_OPPORTUNITIES.REQUEST, (state, { data: { skip, status, isNews } }) => {
    // A first page empties the list at once, so drafts do not stand under the active ones while
    // those are read. With `isNews` both the rows and the status stay as they are.
    if (skip === 0 && !isNews) Object.assign(state, { myList: [], myOpportunityStatus: status });
  }),
  ...pagedList<OpportunityState>(ask.GET_MY_OPPORTUNITIES, 'myList', 'myListStatus', idOf),
  on([ask.GET_OPPORTUNITIES.SUCCESS, ask.GET_MY_OPPORTUNITIES.SUCCESS], (state, { total = 0 }) => {
    // The feed and the posted list share this field, so it belongs to whichever answered last.
    state.total = total;
  }),
  on([ask.CREATE_GLOBAL_OPPORTUNITY.SUCCESS, CREATE_OPPORTUNITY.SUCCESS], (state, { data, Publish }) =>
    putPosted(state, data, Publish ? StatusType.Active : StatusType.Draft),
  ),
  on(ask.PUBLISH_OPPORTUNITY.SUCCESS, (state, { data }) => {
    const { tp } = state.askedOpportunities;
    // A feed limited to one kind takes the record only if the kinds match: with `Conference` asked
    // for, a published speech goes to the posted list alone.
    if (!tp || tp === data.Type?.Name) state.dataList = [data, ...without(state.dataList, data.kqvId)];
    putPosted(state, data, StatusType.Active);
  }),
  on(ask.RECYCLE_OPPORTUNITY.SUCCESS, (state, { oId }) => {
    // Taken back, an opportunity no longer fits a list of active ones. In any other list its row
    // stays in place and turns into a draft.
    if (state.myOpportunityStatus === StatusType.Active) state.myList = without(state.myList, oId);
    else for (const row of state.myList) if (row.kqvId === oId) row.Status = StatusType.Draft;
  }),
  on(ask.CLOSE_OPPORTUNITY.SUCCESS, (state, { oId }) => {
    state.deleted[oId] = true;
    state.myList = without(state.myList, oId);
  }),

  on(ask.GET_OPPORTUNITIES.SUCCESS, (state, { skip }) => {
    // A first page starts the feed afresh and drops the translations; a page further down keeps
    // those of the rows above it.
    if (!skip) state.contentTranslated = {};
  }),
  on(ask.OPPORTUNITY_TRANSLATE.SUCCESS, (state, { item, OpportunityId }) => {
    // There is one entry for each opportunity, so a translation into another language replaces the
    // earlier one.
    state.contentTranslated[OpportunityId] = item;
  }),

  on(ask.GET_OPPORTUNITY_APPLICATIONS.REQUEST, (state, { params: { oId } }) => {
    // For the same opportunity the rows stay while a further page or another search is read.
    if (oId === state.applicationsOf) return;
    // Emptied on the request and not on success, so a failed reading cannot leave the applicants
    // of the previous opportunity in view.
    Object.assign(state, { applicationsOf: oId, applications: [], totalApplications: null });
  }),
  ...pagedList<OpportunityState>(ask.GET_OPPORTUNITY_APPLICATIONS, 'applications', 'applicationsStatus', idOf),
  on(ask.GET_OPPORTUNITY_APPLICATIONS.SUCCESS, (state, { total = 0 }) => {
    state.totalApplications = total;
  }),

  // Applications of another status stay while new ones are read, but not if that fails.
  on(ask.GET_OUTBOUNDS.SUCCESS, (state, { data: { status = '' } }) => {
    state.appliedStatus = status;
  }),
  on(ask.GET_OUTBOUNDS.FAILURE, (state, { data }) => {
    // If all applications are held and a request for `OfferMade` fails, the rows go, since they
    // would stand under the wrong status. If the same status fails again, they stay.
    if ((data?.status ?? '') !== state.appliedStatus) state.appliedList = [];
  }),
  ...pagedList<OpportunityState>(ask.GET_OUTBOUNDS, 'appliedList', 'appliedListStatus', idOf),
  on(ask.GET_INBOUNDS.REQUEST, (state, { data: { skip, status = '', isNews } }) => {
    if (skip === 0 && !isNews) Object.assign(state, { receivedList: [], receivedStatus: status });
  }),
  ...pagedList<OpportunityState>(ask.GET_INBOUNDS, 'receivedList', 'receivedListStatus', idOf),

  on(ask.GET_APPLICATION_DETAIL.SUCCESS, (state, { data }) => {
    const { appliedList, receivedList, applications } = state;
    state.applicationDetail[data.kqvId] = data;
    // Flattening copies the arrays but not the rows, so writing to a row here changes it in its
    // own list.
    for (const row of [appliedList, receivedList, applications].flat()) {
      if (row.kqvId !== data.kqvId) continue;
      row.UnreadNum = 0;
      // For new applications among those received, see `SET_REC_APPLICATION_STATUS` below.
      if (row.Status?.Name !== ApplyStatus.New || !receivedList.includes(row)) row.Status = data.Status;
    }
  }),
  on(ask.SET_APPLICANT_STATUS.REQUEST, (state, { data }) => {
    const { appliedList, receivedList, applications, applicationDetail } = state;
    for (const row of [appliedList, receivedList, applications].flat()) {
      if (row.kqvId === data.kqvId) row.Status = data.Status;
    }
    // The page takes every field sent, such as the note of an offer, where the rows take the
    // status alone. An application that was not opened gets no entry, because a partial one would
    // pass for its full details.
    if (data.kqvId in applicationDetail) Object.assign(applicationDetail[data.kqvId], data);
  }),
  // Opening a new application changes its status.
  on(ask.SET_REC_APPLICATION_STATUS.REQUEST, (state, { data: { kqvId, Status } }) => {
    const row = state.receivedList.find((received) => received.kqvId === kqvId);
    // This relies on the row still being `New`, which is why the success of
    // `GET_APPLICATION_DETAIL` leaves such a row's status alone. An application missing from the
    // list ends here too.
    if (row?.Status?.Name !== ApplyStatus.New) return;
    // In the list of new ones the row no longer belongs; in the list of all it stays and shows its
    // new status.
    if (state.receivedStatus === ApplyStatus.New) state.receivedList = without(state.receivedList, kqvId);
    else row.Status = Status;
  }),

  on(ask.GET_OUTBOUND_UNREAD_NUM.SUCCESS, (state, { data }) => {
    state.appliedUnreadNum = data;
  }),
  on(ask.GET_INBOUND_UNREAD_NUM.SUCCESS, (state, { data }) => {
    // Replaces the whole object, so a status that the answer leaves out is missing afterwards.
    // Later subtractions therefore count a missing number as 0.
    state.receivedUnreadNum = data;
  }),
  on(ADD_OUTBOUND_UNREAD_NUM.REQUEST, ({ appliedUnreadNum }) => {
    appliedUnreadNum.Total += 1;
  }),
  on(ADD_INBOUND_UNREAD_NUM.REQUEST, ({ receivedUnreadNum }) => {
    receivedUnreadNum.Total += 1;
  }),
  on(ask.SET_APPLIED_UNREAD_NUM.REQUEST, (state, { data }) => read(state, 'appliedUnreadNum', state.appliedList, data)),
  on(ask.SET_RECEIVED_UNREAD_NUM.REQUEST, (state, { data }) =>
    read(state, 'receivedUnreadNum', state.receivedList, data),
  ),
  on(ask.SET_RECEIVED_NEW_UNREAD_NUM.REQUEST, ({ receivedUnreadNum }) => {
    // Takes one off the new ones and leaves `Total` alone.
    receivedUnreadNum.New = Math.max(0, (receivedUnreadNum.New ?? 0) - 1);
  }),
  on(ask.GET_MY_SEND_APPLICATION_NUM.SUCCESS, (state, { mySendApplicationNum }) => {
    state.mySendApplicationNum = mySendApplicationNum;
  }),
  on(ask.ADD_SEND_APPLICATION_NUM.REQUEST, (state) => {
    state.mySendApplicationNum += 1;
  }),
  on(ask.NEW_APPLICANT_COMMENT.REQUEST, (state) => {
    state.newApplicantComment = true;
  }),
  on(ask.NEW_APPLICANT_COMMENT.SUCCESS, (state) => {
    state.newApplicantComment = false;
  }),

  keepError([...familiesOf(ask, ask.GET_OPPORTUNITY_DETAIL, ask.GET_OPPORTUNITY_SUGGEST), CREATE_OPPORTUNITY]),
]);
