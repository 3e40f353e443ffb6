import type { NamedOption } from '../../../state/lookups/actions';
import type { OpportunityTranslation } from '../../../state/opportunity/actions';
import type { OpportunitySummary } from '../../../state/opportunity/opportunitySummary';
import type { Paging } from '../../../state/paging';
import { get, post } from '../http';

export const opportunities = {
  // Opportunity
  getMyRepGroup: get('/Opportunity/GetMyRepGroup'),
  getMyRepGroups: get<object, object>('/Opportunity/GetMyRepGroups'),
  getOpportunityTypes: get<object, NamedOption[]>('/Opportunity/GetOpportunityTypes'),
  getMyOpportunities: get('/Opportunity/GetMyOpportunities'),
  getOpportunityFeed: get('/Opportunity/GetOpportunityFeed'),
  getOpportunitySuggests: get<object, OpportunitySummary[]>('/Opportunity/GetOpportunitySuggests'),
  getOpportunityDetails: get('/Opportunity/GetOpportunityDetails'),
  getDraftOpportunity: get('/Opportunity/GetDraftOpportunity'),
  getGroupOpportunity: get('/Opportunity/GetGroupOpportunities'),
  getOpportunitiesByTagId: get<Paging & { tId: string }, { Opportunities?: OpportunitySummary[]; Total?: number }>(
    '/Opportunity/GetOpportunitiesByTagId',
  ),
  getRelatedOpportunities: get('/Opportunity/GetRelatedOpportunities'),
  createOpportunity: post('/Opportunity/Save'),
  createGlobalOpportunity: post('/Opportunity/SaveGlobal'),
  opportunityTranslate: post<{ OpportunityId: string; LangCode: string }, OpportunityTranslation>(
    '/Opportunity/Translate',
  ),
  shareOpportunityToChatSessions: post('/Opportunity/ShareToChatSessions'),
  shareOpportunityWithFriends: post('/Opportunity/ShareWithFriends'),
  recycleOpportunity: post('/Opportunity/Recycle'),
  publishOpportunity: post('/Opportunity/Publish'),
  closeOpportunity: post('/Opportunity/CloseOpportunity'),
  shareOpportunitySocial: post('/Opportunity/ShareSocial'),

  // Application
  getInboundUnreadNumber: get('/Application/GetInboundUnreadNumber'),
  getOutboundUnreadNumber: get('/Application/GetOutboundUnreadNumber'),
  getOutbounds: get('/Application/GetOutbounds'),
  getInbounds: get('/Application/GetInbounds'),
  getApplicationDetails: get('/Application/GetApplicationDetails'),
  getApplicationsByOpportunity: get('/Application/GetApplicationsByOpportunity'),
  requestContact: get('/Application/RequestContact'),
  getApplicantComments: get('/Application/GetComments'),
  getDeclineReasons: get('/Application/GetDeclineReasons'),
  getDeclineOfferReasons: get('/Application/GetDeclineOfferReasons'),
  getLastCommentsAndClearUnreadNum: get('/Application/GetLastCommentsAndClearUnreadNum'),
  getFundSource: get('/Application/GetFundSource'),
  submitApplication: post('/Application/Submit'),
  addApplicantComment: post('/Application/Comment'),
  makeOffer: post('/Application/MakeOffer'),
  repDecline: post('/Application/RepDecline'),
  acceptOffer: post('/Application/AcceptOffer'),
  declineOffer: post('/Application/DeclineOffer'),
  submitIntention: post('/Application/SubmitIntention'),
};
