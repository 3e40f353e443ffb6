import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { every, latest, latestPer } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as ask from './actions';
import { DefaultTake } from './opportunityTypes';

export const opportunityWorkers = [
  readPages(ask.GET_OPPORTUNITIES, {
    held: ({ opportunity }) => opportunity.dataList.length,
    read: async (window, { data }) => (await api.getOpportunityFeed({ ...data, ...window }))?.Opportunities,
  }),
  latest(ask.GET_OPPORTUNITY_SUGGEST, function* () {
    return { list: (yield* call(api.getOpportunitySuggests)) ?? [] };
  }),
  latestPer(
    ask.OPPORTUNITY_TRANSLATE,
    ({ params }) => params.OpportunityId,
    function* ({ params }) {
      return { item: yield* call(api.opportunityTranslate, params), OpportunityId: params.OpportunityId };
    },
  ),

  latest(ask.GET_OPPORTUNITY_APPLICATIONS, function* ({ params }) {
    const { oId, skip = 0, take = DefaultTake, st = '' } = params;
    const page = yield* call(api.getApplicationsByOpportunity, { oId, skip, take, st });
    const rows = page?.Applications ?? [];
    return { params, rows, skip, isLast: rows.length < take, total: page?.Total ?? 0 };
  }),
  latest(ask.GET_OUTBOUND_UNREAD_NUM, function* () {
    return { data: (yield* call(api.getOutboundUnreadNumber)) ?? { Total: 0 } };
  }),
  latest(ask.GET_INBOUND_UNREAD_NUM, function* () {
    return { data: (yield* call(api.getInboundUnreadNumber)) ?? { Total: 0 } };
  }),
  latest(ask.GET_MY_SEND_APPLICATION_NUM, function* () {
    return { mySendApplicationNum: (yield* call(api.getMySendApplicationNum))?.MySendApplicationNum ?? 0 };
  }),

  shareWorker(ask.SHARE_OPPORTUNITY_TO_CHAT, api.shareOpportunityToChatSessions, idAs('OpportunityId')),
  shareWorker(ask.SHARE_OPPORTUNITY_WITH_FRIEND, api.shareOpportunityWithFriends),
  every(ask.SHARE_SOCIAL_OPPORTUNITY, ({ data }) => api.shareOpportunitySocial(data)),
];
