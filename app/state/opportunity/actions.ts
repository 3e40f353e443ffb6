/*
 * Defines the requests around opportunities, the applications for them, their unread numbers and
 * their sharing. Each family made by createRequestTypes has a payload type for REQUEST and, where
 * it matters, one for SUCCESS; the creators build the REQUEST actions, and SUCCESS is sent once
 * the work is done. Lists that are read in pages are typed as PageFamily instead. Unread and sent
 * numbers are asked for quietly, as they are also read without the member doing anything.
 */
import type { Paging } from '../paging';
import type { PageFamily } from '../pagedList';
import { action, createRequestTypes, quietly } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { Application, ApplicationDetail, UnreadNumbers } from './application';
import type { OpportunityDetail, OpportunityForm, OpportunitySummary, PostedOpportunity } from './opportunitySummary';
import type { OpportunityStatus } from './opportunityTypes';

/** The translated texts of an opportunity, by language. */
export interface OpportunityTranslation {
  TitleTranslate?: Record<string, string>;
  ContentTranslate?: Record<string, string>;
}
/**
 * Asks for one language at a time, while the answer holds its texts by language. The id comes back
 * with SUCCESS, so that the texts find their opportunity even if another one has been opened
 * since.
 */
type TranslationQuery = { OpportunityId: string; LangCode: string };
/** `st` is searched for, `tp` is the name of a kind. */
export type OpportunityQuery = Paging & { st?: string; tp?: string };
/**
 * Serves sent and received applications alike; without a status the query does not narrow them
 * down.
 */
export type StatusQuery = Paging & { status?: string };
/**
 * Used for REQUEST and often for SUCCESS too, so that a reducer can find the row without
 * remembering the request.
 */
type OfOpportunity = { oId: string };

// Opportunities

export const GET_OPPORTUNITIES: PageFamily<{ data: OpportunityQuery }, OpportunitySummary> =
  createRequestTypes('GET_OPPORTUNITIES');
/**
 * Unlike in StatusQuery, the status is required here and limited to the known values.
 */
type PostedQuery = Paging & { status: OpportunityStatus };
export const GET_MY_OPPORTUNITIES: PageFamily<{ data: PostedQuery }, PostedOpportunity> =
  createRequestTypes('GET_MY_OPPORTUNITIES');
export const GET_OPPORTUNITY_DETAIL = createRequestTypes<OfOpportunity, { data: OpportunityDetail }>(
  'GET_OPPORTUNITY_DETAIL',
);
/**
 * Asks for nothing in particular and gets one plain list, without pages.
 */
export const GET_OPPORTUNITY_SUGGEST = createRequestTypes<object, { list: OpportunitySummary[] }>(
  'GET_OPPORTUNITY_SUGGEST',
);
/** For members who post for any institution. */
export const CREATE_GLOBAL_OPPORTUNITY = createRequestTypes<
  { opportunity: OpportunityForm },
  { data: PostedOpportunity; Publish?: boolean }
>('CREATE_GLOBAL_OPPORTUNITY');
/**
 * SUCCESS carries the id as well as the posted record, so a list can replace the old entry with
 * the new one.
 */
export const PUBLISH_OPPORTUNITY = createRequestTypes<OfOpportunity, OfOpportunity & { data: PostedOpportunity }>(
  'PUBLISH_OPPORTUNITY',
);
/** Makes a published opportunity a draft again. */
export const RECYCLE_OPPORTUNITY = createRequestTypes<OfOpportunity, OfOpportunity>('RECYCLE_OPPORTUNITY');
/** Deletes it. */
export const CLOSE_OPPORTUNITY = createRequestTypes<OfOpportunity, OfOpportunity>('CLOSE_OPPORTUNITY');
/**
 * Here the request wraps its query in params, not data; a worker has to read the same key.
 */
export const OPPORTUNITY_TRANSLATE = createRequestTypes<
  { params: TranslationQuery },
  { item: OpportunityTranslation; OpportunityId: string }
>('OPPORTUNITY_TRANSLATE');

export const getOpportunities = (data: OpportunityQuery) => action(GET_OPPORTUNITIES.REQUEST, { data });
export const getMyOpportunities = (data: PostedQuery) => action(GET_MY_OPPORTUNITIES.REQUEST, { data });
export const getOpportunityDetails = (oId: string) => action(GET_OPPORTUNITY_DETAIL.REQUEST, { oId });
export const getOpportunitySuggests = () => action(GET_OPPORTUNITY_SUGGEST.REQUEST);
/**
 * Takes the whole form, whereas the creators below need only the id of an opportunity that exists.
 */
export const createGlobalOpportunity = (opportunity: OpportunityForm) =>
  action(CREATE_GLOBAL_OPPORTUNITY.REQUEST, { opportunity });
export const publishOpportunity = (oId: string) => action(PUBLISH_OPPORTUNITY.REQUEST, { oId });
export const recycleOpportunity = (oId: string) => action(RECYCLE_OPPORTUNITY.REQUEST, { oId });
export const closeOpportunity = (oId: string) => action(CLOSE_OPPORTUNITY.REQUEST, { oId });
export const opportunityTranslate = (params: TranslationQuery) => action(OPPORTUNITY_TRANSLATE.REQUEST, { params });

// Applications

/** Sent by the member. */
export const GET_OUTBOUNDS: PageFamily<{ data: StatusQuery }, Application> = createRequestTypes('GET_OUTBOUNDS');
/** Received for the member's opportunities. */
export const GET_INBOUNDS: PageFamily<{ data: StatusQuery }, Application> = createRequestTypes('GET_INBOUNDS');
/**
 * Its SUCCESS also makes otherWindowsWatcher tell the other windows, since opening an application
 * changes what is unread.
 */
export const GET_APPLICATION_DETAIL = createRequestTypes<
  { data: { aId: string; from?: string } },
  { data: ApplicationDetail }
>('GET_APPLICATION_DETAIL');
/**
 * The id is required, as the search text only looks among the applications for that one
 * opportunity.
 */
type OpportunityApplicationsQuery = Paging & OfOpportunity & { st?: string };
export const GET_OPPORTUNITY_APPLICATIONS: PageFamily<{ params: OpportunityApplicationsQuery }, Application> =
  createRequestTypes('GET_OPPORTUNITY_APPLICATIONS');
/** The application itself has been sent by its form. */
export const SUBMIT_APPLICATION = createRequestTypes<OfOpportunity, OfOpportunity>('SUBMIT_APPLICATION');
/**
 * Only the fields that change need to be given, but kqvId is required, because without it nobody
 * could tell which application is meant.
 */
export const SET_APPLICANT_STATUS = createRequestTypes<{ data: Partial<ApplicationDetail> & { kqvId: string } }>(
  'SET_APPLICANT_STATUS',
);
/** The institution's side has opened an application. */
export const SET_REC_APPLICATION_STATUS = createRequestTypes<{ data: ApplicationDetail }>('SET_REC_APPLICATION_STATUS');
/** A comment arrived for the application that is open; SUCCESS says that it has been read. */
export const NEW_APPLICANT_COMMENT = createRequestTypes('NEW_APPLICANT_COMMENT');

export const getOutbounds = (data: StatusQuery) => action(GET_OUTBOUNDS.REQUEST, { data });
export const getInbounds = (data: StatusQuery) => action(GET_INBOUNDS.REQUEST, { data });
export const getApplicationDetails = (data: { aId: string; from?: string }) =>
  action(GET_APPLICATION_DETAIL.REQUEST, { data });
/**
 * Uses the key params where the creators above use data, as the type of its family demands.
 */
export const getApplicationsByOpportunity = (params: OpportunityApplicationsQuery) =>
  action(GET_OPPORTUNITY_APPLICATIONS.REQUEST, { params });
export const submitApplication = (oId: string) => action(SUBMIT_APPLICATION.REQUEST, { oId });
export const setApplicantStatus = (data: Partial<ApplicationDetail> & { kqvId: string }) =>
  action(SET_APPLICANT_STATUS.REQUEST, { data });
/**
 * Sends only the REQUEST that announces the comment; the SUCCESS that marks it as read has no
 * creator here.
 */
export const newApplicantComments = () => action(NEW_APPLICANT_COMMENT.REQUEST);

// Numbers

export const GET_INBOUND_UNREAD_NUM = createRequestTypes<object, { data: UnreadNumbers }>('GET_INBOUND_UNREAD_NUM');
export const GET_OUTBOUND_UNREAD_NUM = createRequestTypes<object, { data: UnreadNumbers }>('GET_OUTBOUND_UNREAD_NUM');
export const GET_MY_SEND_APPLICATION_NUM = createRequestTypes<object, { mySendApplicationNum: number }>(
  'GET_MY_SEND_APPLICATION_NUM',
);
/** An application was opened: what was new on it counts as read. */
export const SET_APPLIED_UNREAD_NUM = createRequestTypes<{ data: Application }>('SET_APPLIED_UNREAD_NUM');
/**
 * Like its neighbours, this carries the application itself and not an amount to subtract.
 */
export const SET_RECEIVED_UNREAD_NUM = createRequestTypes<{ data: Application }>('SET_RECEIVED_UNREAD_NUM');
export const SET_RECEIVED_NEW_UNREAD_NUM = createRequestTypes<{ data: Application }>('SET_RECEIVED_NEW_UNREAD_NUM');
export const ADD_SEND_APPLICATION_NUM = createRequestTypes('ADD_SEND_APPLICATION_NUM');

/**
 * Also put by otherWindowsWatcher after another window has reported a change, when nobody in this
 * window has asked for anything.
 */
export const getInboundUnreadNumber = () => quietly(action(GET_INBOUND_UNREAD_NUM.REQUEST));
export const getOutboundUnreadNumber = () => quietly(action(GET_OUTBOUND_UNREAD_NUM.REQUEST));
export const getMySendApplicationNum = () => quietly(action(GET_MY_SEND_APPLICATION_NUM.REQUEST));
/**
 * Carries no number, in contrast to GET_MY_SEND_APPLICATION_NUM, whose SUCCESS brings the full
 * count.
 */
export const addSendApplicationNum = () => action(ADD_SEND_APPLICATION_NUM.REQUEST);
export const setAppliedUnreadNum = (data: Application) => action(SET_APPLIED_UNREAD_NUM.REQUEST, { data });
export const setReceivedUnreadNum = (data: Application) => action(SET_RECEIVED_UNREAD_NUM.REQUEST, { data });
export const setReceivedNewUnreadNum = (data: Application) => action(SET_RECEIVED_NEW_UNREAD_NUM.REQUEST, { data });

// Shares

type WithFriends = { OpportunityId: string; MemberIds: string[] };
/**
 * Adds the opportunity's id to the general share, which knows nothing of what is shared.
 */
type Social = SocialShare & { OpportunityId: string };

/**
 * Goes to chat sessions, while the family below names its receivers by member id.
 */
export const SHARE_OPPORTUNITY_TO_CHAT = createRequestTypes<{ params: ToChatSessions }>('SHARE_OPPORTUNITY_TO_CHAT');
export const SHARE_OPPORTUNITY_WITH_FRIEND = createRequestTypes<{ params: WithFriends }>(
  'SHARE_OPPORTUNITY_WITH_FRIEND',
);
export const SHARE_SOCIAL_OPPORTUNITY = createRequestTypes<{ data: Social }>('SHARE_SOCIAL_OPPORTUNITY');

export const shareOpportunityToChatSessions = (params: ToChatSessions) =>
  action(SHARE_OPPORTUNITY_TO_CHAT.REQUEST, { params });
export const shareOpportunityWithFriends = (params: WithFriends) =>
  action(SHARE_OPPORTUNITY_WITH_FRIEND.REQUEST, { params });
/**
 * The payload key is data here and params in the two creators above, so the three are not
 * interchangeable for a worker.
 */
export const shareSocial = (data: Social) => action(SHARE_SOCIAL_OPPORTUNITY.REQUEST, { data });
