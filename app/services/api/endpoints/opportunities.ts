import type { NameByLanguage } from '../../translations/byLanguage';
import type { NamedOption, RepresentedGroups } from '../../../state/lookups/actions';
import type { OpportunityQuery, OpportunityTranslation, StatusQuery } from '../../../state/opportunity/actions';
import type {
  ApplicationComment,
  ApplicationDetail,
  ApplicationForm,
  ApplicationPage,
  IntentionForm,
  UnreadNumbers,
} from '../../../state/opportunity/application';
import type {
  DraftOpportunity,
  OpportunityDetail,
  OpportunityForm,
  OpportunityPage,
  OpportunitySummary,
  PostedOpportunity,
} from '../../../state/opportunity/opportunitySummary';
import type { Paging } from '../../../state/paging';
import type { SocialShare } from '../../../state/shares';
import { get, set, tell } from '../operations';
import { nowhere, once, seen } from '../once';
import { intoChats, toFriends } from './sharing';

const looks = () => import('../arrived/opportunities');

type OfOpportunity = { OpportunityId: string };
type OfApplication = { ApplicationId: string };
/** The new status, and the comment that tells of it. */
type StatusComment = NamedOption & ApplicationComment;

export const opportunities = {
  // Opportunity
  getMyRepGroup: get('/Opportunity/GetMyRepGroup'),
  getMyRepGroups: get<object, RepresentedGroups>('/Opportunity/GetMyRepGroups'),
  getOpportunityTypes: get<object, NamedOption[]>('/Opportunity/GetOpportunityTypes'),
  getMyOpportunities: get<StatusQuery, OpportunityPage<PostedOpportunity>>('/Opportunity/GetMyOpportunities'),
  getOpportunityFeed: get<OpportunityQuery, OpportunityPage>('/Opportunity/GetOpportunityFeed'),
  getOpportunitySuggests: get<object, OpportunitySummary[]>('/Opportunity/GetOpportunitySuggests'),
  getOpportunityDetails: get<{ oId: string }, OpportunityDetail>('/Opportunity/GetOpportunityDetails'),
  getDraftOpportunity: get<{ oId: string }, DraftOpportunity>('/Opportunity/GetDraftOpportunity'),
  getGroupOpportunity: get<Paging & { gId: string }, OpportunityPage>('/Opportunity/GetGroupOpportunities'),
  getOpportunitiesByTagId: get<Paging & { tId: string }, OpportunityPage>('/Opportunity/GetOpportunitiesByTagId'),
  getRelatedOpportunities: get<{ oId: string }, OpportunityPage>('/Opportunity/GetRelatedOpportunities'),
  createOpportunity: once<OpportunityForm, PostedOpportunity>('/Opportunity/Save', seen(looks, 'opportunity')),
  createGlobalOpportunity: once<OpportunityForm, PostedOpportunity>(
    '/Opportunity/SaveGlobal',
    seen(looks, 'opportunity'),
  ),
  opportunityTranslate: get<{ OpportunityId: string; LangCode: string }, OpportunityTranslation>(
    '/Opportunity/Translate',
    'POST',
  ),
  shareOpportunityToChatSessions: intoChats<OfOpportunity>('/Opportunity/ShareToChatSessions'),
  shareOpportunityWithFriends: toFriends<OfOpportunity>('/Opportunity/ShareWithFriends'),
  recycleOpportunity: set<OfOpportunity, void>('/Opportunity/Recycle'),
  publishOpportunity: once<OfOpportunity, PostedOpportunity>('/Opportunity/Publish', seen(looks, 'published')),
  closeOpportunity: set<OfOpportunity, void>('/Opportunity/CloseOpportunity'),
  shareOpportunitySocial: tell<OfOpportunity & SocialShare, void>('/Opportunity/ShareSocial'),

  // Application
  getInboundUnreadNumber: get<object, UnreadNumbers>('/Application/GetInboundUnreadNumber'),
  getOutboundUnreadNumber: get<object, UnreadNumbers>('/Application/GetOutboundUnreadNumber'),
  getOutbounds: get<StatusQuery, ApplicationPage>('/Application/GetOutbounds'),
  getInbounds: get<StatusQuery, ApplicationPage>('/Application/GetInbounds'),
  getApplicationDetails: get<{ aId: string }, ApplicationDetail>('/Application/GetApplicationDetails'),
  getApplicationsByOpportunity: get<Paging & { oId: string; st?: string }, ApplicationPage>(
    '/Application/GetApplicationsByOpportunity',
  ),
  requestContact: get('/Application/RequestContact'),
  getApplicantComments: get<Paging & { aId: string }, { Comments?: ApplicationComment[] }>('/Application/GetComments'),
  getDeclineReasons: get<object, NamedOption[]>('/Application/GetDeclineReasons'),
  getDeclineOfferReasons: get<object, NamedOption[]>('/Application/GetDeclineOfferReasons'),
  getLastCommentsAndClearUnreadNum: set<
    { aId: string; lastReadDate?: string },
    { Comments?: ApplicationComment[] } | null
  >('/Application/GetLastCommentsAndClearUnreadNum', 'GET'),
  getFundSource: get<object, Record<string, NameByLanguage>>('/Application/GetFundSource'),
  submitApplication: once<ApplicationForm, { ApplicationId?: string } | null>(
    '/Application/Submit',
    seen(looks, 'application'),
  ),
  addApplicantComment: once<OfApplication & { Text: string }, ApplicationComment>(
    '/Application/Comment',
    seen(looks, 'applicationComment'),
  ),
  makeOffer: once<OfApplication & { Note?: string }, StatusComment>('/Application/MakeOffer', seen(looks, 'offer')),
  repDecline: once<OfApplication & { DeclineReason: string; Note?: string }, StatusComment>(
    '/Application/RepDecline',
    seen(looks, 'refusal'),
  ),
  acceptOffer: once<OfApplication, NamedOption>('/Application/AcceptOffer', seen(looks, 'acceptedOffer')),
  declineOffer: once<OfApplication & { DeclineOfferReason: string; Note?: string }, NamedOption>(
    '/Application/DeclineOffer',
    seen(looks, 'declinedOffer'),
  ),
  submitIntention: once<IntentionForm, void>('/Application/SubmitIntention', nowhere),
};
