/*
 * Connects the opportunity actions to the api and hands the answers to the reducer. Most workers
 * return the fields of their SUCCESS action; a few dispatch it themselves because something has to
 * follow it in a fixed order. Paged lists give `readPages` the number of rows held and a function
 * that reads one window of rows. An error thrown by the api ends a worker before its later steps.
 */
import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { readPages } from '../pagedList';
import { action, every, latest, latestPer, quietly } from '../requests';
import type { RootState } from '../rootReducer';
import { CREATE_OPPORTUNITY } from '../settings/actions';
import { idAs, shareWorker } from '../shares';
import * as ask from './actions';
import type { OpportunityPage } from './opportunitySummary';
import { FROM_RECEIVED } from './opportunityTypes';

const pageOf = <Row>({ Opportunities, Total }: OpportunityPage<Row>) => ({ rows: Opportunities, total: Total });
const getAskedOpportunities = ({ opportunity }: RootState) => opportunity.askedOpportunities;
/**
 * Tells requests apart by opportunity, so that work on one is kept separate from work on another.
 */
const byOpportunity = ({ oId }: { oId: string }) => oId;

export const opportunityWorkers = [
  readPages(ask.GET_OPPORTUNITIES, {
    held: ({ opportunity }) => opportunity.dataList.length,
    // The window is spread last, so its values win over a `skip` in the query itself.
    read: async (window, { data }) => pageOf(await api.getOpportunityFeed({ ...data, ...window })),
  }),
  latest(ask.GET_OPPORTUNITY_SUGGEST, function* () {
    return { list: yield* call(api.getOpportunitySuggests) };
  }),
  readPages(ask.GET_MY_OPPORTUNITIES, {
    held: ({ opportunity }) => opportunity.myList.length,
    // Only the status goes to the api; `isNews` matters to the reducer alone.
    read: async (window, { data: { status } }) => pageOf(await api.getMyOpportunities({ status, ...window })),
  }),
  latestPer(ask.GET_OPPORTUNITY_DETAIL, byOpportunity, function* ({ oId }) {
    const data = yield* call(api.getOpportunityDetails, { oId });
    if (data) return { data };
  }),
  /** Whoever dispatches it closes the editor. */
  every(ask.CREATE_GLOBAL_OPPORTUNITY, async ({ opportunity }) => ({
    data: await api.createGlobalOpportunity(opportunity),
    Publish: opportunity.Publish,
  })),
  /** The same for members who post for an institution of their own. */
  every(CREATE_OPPORTUNITY, function* ({ opportunity }) {
    const data = yield* call(api.createOpportunity, opportunity);
    // Dispatched by hand so that the posted list has the record before the feed is read again.
    // `Publish` is taken from the form, and the reducer turns it into Active or Draft.
    yield* put(action(CREATE_OPPORTUNITY.SUCCESS, { data, Publish: opportunity.Publish }));
    // Repeats the last query from the top: `{ skip: 10, tp: 'Conference' }` becomes `{ skip: 0,
    // tp: 'Conference' }`. With `skip` placed before the spread, the old value would win.
    yield* put(quietly(ask.getOpportunities({ ...(yield* select(getAskedOpportunities)), skip: 0 })));
  }),
  every(ask.PUBLISH_OPPORTUNITY, async ({ oId }) => {
    const data = await api.publishOpportunity({ OpportunityId: oId });
    // Comes after the call, so a failed publishing shows no such message.
    showRootToast(strings('control.published'));
    return { data, oId };
  }),
  latestPer(ask.RECYCLE_OPPORTUNITY, byOpportunity, async ({ oId }) => {
    await api.recycleOpportunity({ OpportunityId: oId });
    // The id is handed back because the reducer finds the row by it.
    return { oId };
  }),
  latestPer(ask.CLOSE_OPPORTUNITY, byOpportunity, async ({ oId }) => {
    await api.closeOpportunity({ OpportunityId: oId });
    return { oId };
  }),
  latestPer(
    ask.OPPORTUNITY_TRANSLATE,
    ({ params }) => params.OpportunityId,
    function* ({ params }) {
      // The id travels with the translation, as the reducer files the item under it.
      return { item: yield* call(api.opportunityTranslate, params), OpportunityId: params.OpportunityId };
    },
  ),

  readPages(ask.GET_OPPORTUNITY_APPLICATIONS, {
    held: ({ opportunity }) => opportunity.applications.length,
    async read(window, { params: { oId, st = '' } }) {
      const page = await api.getApplicationsByOpportunity({ oId, st, ...window });
      return { rows: page.Applications, total: page.Total };
    },
  }),
  readPages(ask.GET_OUTBOUNDS, {
    held: ({ opportunity }) => opportunity.appliedList.length,
    // Returns bare rows without a total, and the state accordingly keeps none for the applications
    // sent or received.
    read: async (window, { data: { status } }) => (await api.getOutbounds({ status, ...window })).Applications,
  }),
  readPages(ask.GET_INBOUNDS, {
    held: ({ opportunity }) => opportunity.receivedList.length,
    read: async (window, { data: { status } }) => (await api.getInbounds({ status, ...window })).Applications,
  }),
  latestPer(
    ask.GET_APPLICATION_DETAIL,
    ({ data }) => data.aId,
    function* ({ data: { aId, from } }) {
      const data = yield* call(api.getApplicationDetails, { aId });
      // Without an answer neither of the next two actions is dispatched, and the rows stay unread.
      if (!data) return;
      // The details have to come first: they leave a new received row as `New`, and the action
      // after them looks for exactly that status before it removes or updates the row.
      yield* put(action(ask.GET_APPLICATION_DETAIL.SUCCESS, { data }));
      if (from === FROM_RECEIVED) yield* put(action(ask.SET_REC_APPLICATION_STATUS.REQUEST, { data }));
    },
  ),
  every(ask.SUBMIT_APPLICATION, function* ({ oId }) {
    // Raises the number of applications sent in the state directly, without reading it from the
    // api again.
    yield* put(ask.addSendApplicationNum());
    return { oId };
  }),

  latest(ask.GET_OUTBOUND_UNREAD_NUM, function* () {
    return { data: yield* call(api.getOutboundUnreadNumber) };
  }),
  latest(ask.GET_INBOUND_UNREAD_NUM, function* () {
    return { data: yield* call(api.getInboundUnreadNumber) };
  }),
  latest(ask.GET_MY_SEND_APPLICATION_NUM, function* () {
    // A missing number becomes 0, because the reducer later adds 1 to it and would otherwise get
    // NaN.
    return { mySendApplicationNum: (yield* call(api.getMySendApplicationNum)).MySendApplicationNum ?? 0 };
  }),

  shareWorker(ask.SHARE_OPPORTUNITY_TO_CHAT, api.shareOpportunityToChatSessions, idAs('OpportunityId')),
  shareWorker(ask.SHARE_OPPORTUNITY_WITH_FRIEND, api.shareOpportunityWithFriends),
  every(ask.SHARE_SOCIAL_OPPORTUNITY, ({ data }) => api.shareOpportunitySocial(data)),
];
