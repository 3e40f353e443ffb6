import type { SessionQuery, TextToSend } from '../../../state/chat/chatActions';
import type { ChatMessage, ChatSession, EnteredSession, NewMessage, OfSession } from '../../../state/chat/chatRecords';
import type { Paging } from '../../../state/paging';
import { get, post, uploadRequest } from '../http';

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
  getMessages: get<Paging & { sId: string }, ChatMessage[] | null>('/Chat/GetMessages'),
  getSessions: get<SessionQuery, { Sessions?: ChatSession[]; Total?: number } | null>('/Chat/GetSessions'),
  clearNewMessageNumberInSession: get<{ sId: string | string[] }, void>('/Chat/ClearNewMessageNumberInSession'),
  searchMembersToAdd: get('/Chat/SearchMembersToAdd'),
  getMembersToAdd: get<{ sId: string }, object[] | null>('/Chat/GetMembersToAdd'),
  enterSessionById: post<{ SessionId: string[]; Take: number }, EnteredSession | null>('/Chat/EnterSessionById'),
  enterSessionByMemberIds: post<NewSession, EnteredSession | null>('/Chat/EnterSessionByMemberIds'),
  createMessage: post<TextToSend, NewMessage | null>('/Chat/CreateMessage'),
  postUploadedImageMessage: post<StoredPicture, NewMessage | null>('/Chat/PostUploadedImageMessage'),
  clearHistory: post<OfSession, void>('/Chat/ClearHistory'),
  addParticipants: post('/Chat/AddParticipants'),
  removeParticipants: post('/Chat/RemoveParticipants'),
  muteSession: post<OfSession, void>('/Chat/MuteSession'),
  unmuteSession: post<OfSession, void>('/Chat/UnmuteSession'),
  leaveSession: post('/Chat/LeaveSession'),
  postImageMessage: uploadRequest('/Chat/PostImageMessage'),
};
