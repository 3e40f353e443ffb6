/*
 * Turns a chosen share and its recipients into the action that sends it, without dispatching it.
 * One table finds the creator for chats by the name in fn, the other finds the one for friends by
 * shareType. Both ways build the same kind of payload: one id field, the list of recipients and,
 * for a picture, where it is stored.
 */
import { SHARE_TYPE } from '../../services/constants/share';
import * as academy from '../../state/academy/actions';
import * as events from '../../state/events/actions';
import * as feeds from '../../state/feeds/actions';
import * as group from '../../state/group/actions';
import * as medicalEnglish from '../../state/medicalEnglish/actions';
import * as meetup from '../../state/meetup/actions';
import * as opportunity from '../../state/opportunity/actions';
import * as profile from '../../state/profile/actions';
import type { Action } from '../../state/requests';
import type { ChatCreator, SharedIntoChats } from '../../state/shares';
import * as tag from '../../state/tag/actions';
import * as uptodate from '../../state/uptodate/actions';
import type { SelectChatParams } from '../../state/chat/sceneParams';

/**
 * A parameter of type never lets creators with different payloads share a table. In return the
 * payloads below are cast, so the compiler does not check their fields.
 */
type Creator = (payload: never) => Action;

/** The actions that send something into chats, by the names that the share sheet uses. */
const toChats: Record<ChatCreator, Creator> = {
  shareToChatSession: feeds.shareToChatSession,
  shareProfileToChatSession: profile.shareProfileToChatSession,
  shareOpportunityToChatSessions: opportunity.shareOpportunityToChatSessions,
  shareGuideToChatSession: academy.shareGuideToChatSession,
  shareCourseToChatSession: academy.shareCourseToChatSession,
  shareSummaryToChatSession: uptodate.shareSummaryToChatSession,
  shareGroupToChatSession: group.shareGroupToChatSession,
  shareMeetupToChatSession: meetup.shareMeetupToChatSession,
  shareMedWordToChatSessions: medicalEnglish.shareMedWordToChatSessions,
  shareAcademyToChatSessions: academy.shareAcademyToChatSessions,
  shareTagToChatSessions: tag.shareTagToChatSessions,
  shareImageToChatSessions: events.shareImageToChatSessions,
};

/** The action that sends each type to friends, and the name of its id field. */
const toFriends: Record<SharedIntoChats, [idName: string, creator: Creator]> = {
  [SHARE_TYPE.Activity]: ['FeedItemId', feeds.shareWithFriends],
  [SHARE_TYPE.Profile]: ['MemberId', profile.shareProfileWithFriends],
  [SHARE_TYPE.Opportunity]: ['OpportunityId', opportunity.shareOpportunityWithFriends],
  [SHARE_TYPE.Guide]: ['GuideId', academy.shareGuideWithFriends],
  [SHARE_TYPE.Course]: ['CourseId', academy.shareCourseWithFriends],
  [SHARE_TYPE.Summary]: ['SummaryId', uptodate.shareSummaryWithFrinds],
  [SHARE_TYPE.GroupDetail]: ['GroupId', group.shareGroupWithFriends],
  [SHARE_TYPE.ConferenceDetail]: ['MeetupId', meetup.shareMeetupWithFriends],
  [SHARE_TYPE.MedWordDetail]: ['MedWordId', medicalEnglish.shareMedWordWithFriends],
  [SHARE_TYPE.CustomAcademy]: ['AcademyId', academy.shareAcademyWithFriends],
  [SHARE_TYPE.TagPageList]: ['TagId', tag.shareTagWithFriends],
  [SHARE_TYPE.Event]: ['MessageId', events.shareImageWithFriends],
};

/**
 * All fields are optional, because the data of every kind of share is read through this type.
 */
interface StoredPicture {
  type?: string;
  PictureFileName?: string;
  Extension?: string;
  DateBucket?: string;
}

/** A picture is stored already: the chats are told where. */
function pictureFields(data: StoredPicture) {
  // The type inside the data decides here, not shareType. For other kinds the empty object adds no
  // fields to the payload.
  if (data.type !== SHARE_TYPE.Event) return {};
  const { PictureFileName, Extension, DateBucket } = data;
  return { PictureFileName, Extension, DateBucket };
}

/**
 * The shareKey names the field of the data that holds the id. If the data lacks that field, the id
 * is undefined.
 */
const idOf = ({ data, shareKey }: SelectChatParams) => (data as Record<string, unknown>)[shareKey];

export function shareIntoChats(shared: SelectChatParams, SessionIds: string[]): Action {
  // The shareKey also names the id in the request: with 'GuideId' and data whose GuideId is 'k',
  // two chats give { GuideId: 'k', SessionIds: ['s1', 's2'] }.
  const payload = { [shared.shareKey]: idOf(shared), SessionIds, ...pictureFields(shared.data) };
  return toChats[shared.fn](payload as never);
}

export function shareWithMembers(shared: SelectChatParams, MemberIds: string[]): Action {
  // Here the table names the id field, while its value is still read by shareKey. A new kind of
  // share therefore needs the field name that its request for friends expects.
  const [idName, creator] = toFriends[shared.shareType];
  return creator({ [idName]: idOf(shared), MemberIds, ...pictureFields(shared.data) } as never);
}
