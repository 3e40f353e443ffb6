import { strings } from '../services/translations';
import { showRootToast } from '../utils/rootToast';
import { every, type RequestTypes } from './requests';

/** What the share sheet reports once something was shared to another application. */
export interface SocialShare {
  Destination: string;
  Note: string;
}

/**
 * What can be shared into chats: the kind of message whose card shows it, and its name on the share sheet. For a new
 * row the compiler asks for all that belongs to it.
 */
interface SharedCards {
  Academy: 'customAcademy';
  Article: 'activity';
  Course: 'course';
  Group: 'groupDetail';
  Guide: 'guide';
  MedWord: 'medWordDetail';
  Meetup: 'conferenceDetail';
  Opportunity: 'opportunity';
  Post: 'activity';
  Profile: 'userProfile';
  Tag: 'tagPageList';
  UpToDateSummary: 'summary';
}
export type SharedCard = keyof SharedCards;
/** A picture shows without a card. */
export type SharedIntoChats = SharedCards[SharedCard] | 'event';

/** The creators that send it, by the names that the share sheet uses. */
export type ChatCreator =
  | 'shareToChatSession'
  | 'shareProfileToChatSession'
  | 'shareOpportunityToChatSessions'
  | 'shareGuideToChatSession'
  | 'shareCourseToChatSession'
  | 'shareSummaryToChatSession'
  | 'shareGroupToChatSession'
  | 'shareMeetupToChatSession'
  | 'shareMedWordToChatSessions'
  | 'shareAcademyToChatSessions'
  | 'shareTagToChatSessions'
  | 'shareImageToChatSessions';

/** What the picker of chats sends: it names every kind of item by `kqvId`. */
export interface ToChatSessions {
  kqvId: string;
  SessionIds: string[];
}

/** Whom the server is to send something to, beside the id of what it is. */
export type ToSessions = Pick<ToChatSessions, 'SessionIds'>;
export interface ToMembers {
  MemberIds: string[];
}

/** The server has a name of its own for the id of each kind. */
export const idAs =
  <Name extends string>(name: Name) =>
  ({ kqvId, SessionIds }: ToChatSessions) =>
    ({ [name]: kqvId, SessionIds }) as Record<Name, string> & ToSessions;

/** Sends something to chats or friends; the member is told when it has arrived there. */
export async function sendShare<Body>(send: (body: Body) => Promise<unknown>, body: Body) {
  await send(body);
  showRootToast(strings('feeds.shareSuccess'));
}

export const shareWorker = <Params, Body = Params>(
  family: RequestTypes<{ params: Params }>,
  send: (body: Body) => Promise<unknown>,
  bodyOf: (params: Params) => Body = (params) => params as unknown as Body,
) => every(family, ({ params }) => sendShare(send, bodyOf(params)));
