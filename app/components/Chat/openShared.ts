/*
 * Finds, by message type, the function that opens the page of a shared record from its id. Each
 * scene expects the id under a parameter name of its own, such as `GuideId` or `cId`, so scene and
 * name have to be changed together. The table is partial: a type without a page gives undefined,
 * which a caller must check.
 */
import { openScene } from '../../navigations/navigation';
import { MessageType } from '../../state/messages/messageTypes';

/** Opens the page of what was shared into a chat. */
export const sharedPages: Partial<Record<string, (id: string) => void>> = {
  [MessageType.Post]: (id) => openScene('feedItemDetail', { FeedItemId: id }),
  [MessageType.Article]: (id) => openScene('feedItemDetail', { FeedItemId: id }),
  [MessageType.Profile]: (id) => openScene('friendDetail', { id }),
  [MessageType.Opportunity]: (id) => openScene('opportunityDetail', { oId: id }),
  [MessageType.Guide]: (id) => openScene('guideDetail', { GuideId: id }),
  [MessageType.Course]: (id) => openScene('courseDetail', { cId: id }),
  [MessageType.UpToDateSummary]: (id) => openScene('utdSummary', { sId: id }),
  [MessageType.Group]: (id) => openScene('groupDetail', { gId: id }),
  // The next entry passes the same parameter name, so only the scene tells the two apart.
  [MessageType.Meetup]: (id) => openScene('conferenceDetail', { kqvId: id }),
  [MessageType.MedWord]: (id) => openScene('medWordDetail', { kqvId: id }),
  [MessageType.Academy]: (id) => openScene('customAcademy', { aId: id }),
  [MessageType.Tag]: (id) => openScene('tagPageList', { TagId: id }),
};
