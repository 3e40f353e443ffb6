import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { every, latest, latestPer } from '../requests';
import { idAs, shareWorker } from '../shares';
import * as ask from './actions';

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

  readPages(ask.GET_OPPORTUNITY_APPLICATIONS, {
    held: ({ opportunity }) => opportunity.applications.length,
    async read(window, { params: { oId, st = '' } }) {
      const page = await api.getApplicationsByOpportunity({ oId, st, ...window });
      return { rows: page?.Applications, total: page?.Total };
    },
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
