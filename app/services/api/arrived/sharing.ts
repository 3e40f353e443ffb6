import { api } from '..';
import type { ChatMessageRecord } from '../../../state/chat/chatRecords';
import { MessageType } from '../../../state/messages/messageTypes';
import type { SharedCard, ToMembers, ToSessions } from '../../../state/shares';
import { session } from '../../session';
import { isSince } from './compare';

/** By the kind of chat message that shows a shared item: the field in which its id is sent. */
const ID_FIELDS: Record<SharedCard, string> = {
  Academy: 'AcademyId',
  Article: 'FeedItemId',
  Course: 'CourseId',
  Group: 'GroupId',
  Guide: 'GuideId',
  MedWord: 'MedWordId',
  Meetup: 'MeetupId',
  Opportunity: 'OpportunityId',
  Post: 'FeedItemId',
  Profile: 'MemberId',
  Tag: 'TagId',
  UpToDateSummary: 'SummaryId',
};
const NEWEST = 20;

/** Whether a message shows the shared item. A picture has no id, but a file of its own. */
function isOf(shared: object, { MessageType: kind, entityId, image }: ChatMessageRecord) {
  if ('PictureFileName' in shared) return kind === MessageType.Medicine && image === shared.PictureFileName;
  return Object.entries(shared).some(([name, id]) => id === entityId && name === ID_FIELDS[kind as SharedCard]);
}

/** It has arrived when each of the chats shows it. */
export async function inChats({ SessionIds, ...shared }: ToSessions, since: number): Promise<boolean> {
  const chats = await Promise.all(SessionIds.map((sId) => api.getMessages({ sId, skip: 0, take: NEWEST })));
  const isMeant = (message: ChatMessageRecord) =>
    message.user?._id === session.auth.currentUserId && isSince(message.createdAt, since) && isOf(shared, message);
  return chats.every((messages) => messages?.some(isMeant));
}

/** The chats with the latest messages come first, so the first page is enough. */
export async function withFriends({ MemberIds, ...shared }: ToMembers, since: number): Promise<boolean> {
  const { Sessions = [] } = await api.getSessions({ skip: 0, take: NEWEST + MemberIds.length });
  const SessionIds = MemberIds.flatMap(
    (id) => Sessions.find(({ direct, users }) => direct && users?.some(({ mid }) => mid === id))?.SessionId ?? [],
  );
  return SessionIds.length === MemberIds.length && inChats({ ...shared, SessionIds }, since);
}
