import { get, post, uploadRequest } from '../http';

export const chat = {
  // Chat
  getMessages: get('/Chat/GetMessages'),
  getSessions: get('/Chat/GetSessions'),
  clearNewMessageNumberInSession: get('/Chat/ClearNewMessageNumberInSession'),
  searchMembersToAdd: get('/Chat/SearchMembersToAdd'),
  getMembersToAdd: get('/Chat/GetMembersToAdd'),
  enterSessionById: post('/Chat/EnterSessionById'),
  enterSessionByMemberIds: post('/Chat/EnterSessionByMemberIds'),
  createMessage: post('/Chat/CreateMessage'),
  postUploadedImageMessage: post('/Chat/PostUploadedImageMessage'),
  clearHistory: post('/Chat/ClearHistory'),
  addParticipants: post('/Chat/AddParticipants'),
  removeParticipants: post('/Chat/RemoveParticipants'),
  muteSession: post('/Chat/MuteSession'),
  unmuteSession: post('/Chat/UnmuteSession'),
  leaveSession: post('/Chat/LeaveSession'),
  postImageMessage: uploadRequest('/Chat/PostImageMessage'),
};
