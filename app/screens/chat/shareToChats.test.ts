/*
 * Follows each kind of share from the share sheet to the server. The parameters that sendToChats
 * gives to the chat selection are caught at the mocked openScene and passed on to shareIntoChats
 * and shareWithMembers. The requests that come out must carry the right id under the right name.
 */
import { sendToChats } from '../../components/ShareAction/sendToChats';
import { isShownRoute, openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import type { SelectChatParams } from '../../state/chat/sceneParams';
import type { SharedIntoChats } from '../../state/shares';
import { settle, signedInStore } from '../../state/testStore';
import { shareIntoChats, shareWithMembers } from './shareToChats';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation');
jest.mock('../../platform/pictureFile', () => ({ writePicture: jest.fn() }));
// With this and writePicture mocked, a picture is neither written nor uploaded.
jest.mock('../../services/uploads/uploadFiles', () => ({ uploadSingleImage: jest.fn() }));
jest.mock('../../utils/rootToast');
// A fixed id makes the name of the stored picture predictable: 'drawn' becomes 'drawn.png'.
jest.mock('../../utils/uuid', () => ({ timeUUID: () => 'drawn' }));

/**
 * Holds all ids at once with different values, so that a kind that picks the wrong one shows up in
 * the request.
 */
const shared = { FeedItemId: 'f', MemberId: 'm', kqvId: 'k', data: 'iVBORw0KGgo=' };
const picture = { MessageId: 'drawn', PictureFileName: 'drawn.png', Extension: '.png', DateBucket: '' };

/**
 * In each row: the kind, the fields expected beside the recipients, the request for chats and the
 * one for friends. No request appears in two rows, so the rows cannot disturb each other's calls.
 */
const kinds: [SharedIntoChats, object, (typeof api)[keyof typeof api], (typeof api)[keyof typeof api]][] = [
  ['activity', { FeedItemId: 'f' }, api.shareToChatSessions, api.shareWithFriends],
  ['userProfile', { MemberId: 'm' }, api.shareProfileToChatSessions, api.shareProfileWithFriends],
  ['opportunity', { OpportunityId: 'k' }, api.shareOpportunityToChatSessions, api.shareOpportunityWithFriends],
  ['guide', { GuideId: 'k' }, api.shareGuideToChatSessions, api.shareGuideWithFriends],
  ['course', { CourseId: 'k' }, api.shareCourseToChatSessions, api.shareCourseWithFriends],
  ['summary', { SummaryId: 'k' }, api.shareSummaryToChatSessions, api.shareSummaryWithFriends],
  ['groupDetail', { GroupId: 'k' }, api.shareGroupToChatSessions, api.shareGroupWithFriends],
  ['conferenceDetail', { MeetupId: 'k' }, api.shareMeetupToChatSessions, api.shareMeetupWithFriends],
  ['medWordDetail', { MedWordId: 'k' }, api.shareMedWordToChatSessions, api.shareMedWordWithFriends],
  ['customAcademy', { AcademyId: 'k' }, api.shareAcademyToChatSessions, api.shareAcademyWithFriends],
  ['tagPageList', { TagId: 'k' }, api.shareTagToChatSessions, api.shareTagWithFriends],
  ['event', picture, api.shareImageToChatSessions, api.shareImageWithFriends],
];

test.each(kinds)('%s goes from the share sheet into chats and to friends, once', async (kind, item, chats, friends) => {
  // The mocked navigation would otherwise answer undefined.
  jest.mocked(isShownRoute).mockReturnValue(true);
  const store = signedInStore();
  sendToChats(shared, kind);
  await settle();
  const [scene, params] = jest.mocked(openScene).mock.lastCall as unknown as [string, SelectChatParams];
  expect(scene).toBe('selectChat');

  store.dispatch(shareIntoChats(params, ['s1', 's2'])!);
  store.dispatch(shareWithMembers(params, ['m1'])!);
  await settle();
  // Comparing the whole list of calls checks the payload and also that there was exactly one
  // request.
  expect(jest.mocked(chats as jest.Mock).mock.calls).toEqual([[{ ...item, SessionIds: ['s1', 's2'] }]]);
  expect(jest.mocked(friends as jest.Mock).mock.calls).toEqual([[{ ...item, MemberIds: ['m1'] }]]);
});
