import type { SessionQuery, TextToSend } from '../../../state/chat/chatActions';
import type {
  ChatMessageRecord,
  ChatSession,
  EnteredSession,
  NewMessage,
  OfSession,
} from '../../../state/chat/chatRecords';
import type { Paging } from '../../../state/paging';
import { enter, get, getIfAny, set, tell, upload } from '../operations';

interface StoredPicture extends OfSession {
  /** The file's name without its extension, which has no point. */
  MessageId: string;
  Extension: string;
  /** An uncompressed copy is stored, too. */
  Original?: boolean;
}
interface NewSession {
  MemberIds?: string[];
  Take?: number;
  /** The chat with the customer service, in place of one with members. */
  IsEnquiryService?: boolean;
}

export const chat = {
  // Chat
  /** A chat in which nothing has been said can come without a list. */
  getMessages: getIfAny<Paging & { sId: string }, ChatMessageRecord[] | null>('/Chat/GetMessages'),
  getSessions: get<SessionQuery, { Sessions?: ChatSession[]; Total?: number }>('/Chat/GetSessions'),
  clearNewMessageNumberInSession: enter<{ sId: string | string[] }, void>(
    '/Chat/ClearNewMessageNumberInSession',
    'GET',
  ),
  searchMembersToAdd: get('/Chat/SearchMembersToAdd'),
  getMembersToAdd: get<{ sId: string }, object[]>('/Chat/GetMembersToAdd'),
  enterSessionById: enter<{ SessionId: string[]; Take: number }, EnteredSession | null>('/Chat/EnterSessionById'),
  enterSessionByMemberIds: enter<NewSession, EnteredSession | null>('/Chat/EnterSessionByMemberIds'),
  /** Without a response, the message shows in the chat as unsent. The chat looks for it before it sends it again. */
  createMessage: tell<TextToSend, NewMessage | null>('/Chat/CreateMessage'),
  postUploadedImageMessage: tell<StoredPicture, NewMessage | null>('/Chat/PostUploadedImageMessage'),
  clearHistory: set<OfSession, void>('/Chat/ClearHistory'),
  addParticipants: set('/Chat/AddParticipants'),
  removeParticipants: set('/Chat/RemoveParticipants'),
  muteSession: set<OfSession, void>('/Chat/MuteSession'),
  unmuteSession: set<OfSession, void>('/Chat/UnmuteSession'),
  leaveSession: set('/Chat/LeaveSession'),
  postImageMessage: upload<NewMessage | null>('/Chat/PostImageMessage'),
};
