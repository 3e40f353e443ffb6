/*
 * Turns requests to share something into chat messages. `sharing` takes a function that builds the
 * card for one kind of thing and returns three handlers around it: for existing chats, for chosen
 * members, and for sharing outside the application. The table at the end gives these handlers
 * their request names. Chats and card are both worked out before the first message is stored, so
 * an error on the way there sends nothing to anybody.
 */
import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { feedItems } from '../feeds/feedItems';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { theMember } from '../people/members';
import { addMessage } from './memberChats';
import { sessionFor, sessionOfMembers, type StoredSession } from './sessions';
import * as content from './sharedContent';
import type { Shared } from './sharedContent';

/**
 * Stores the same card once in each session, written by the member. The list can be empty even if
 * somebody was chosen: `withFriends` removes the sender.
 */
function send(member: Account, sessions: StoredSession[], { kind, content }: Shared) {
  if (!sessions.length) throw new Refusal('Choose somebody first.', '请先选择联系人。');
  for (const session of sessions) addMessage(session, { authorId: member.id, kind, content });
}

/** The ways to share something: to existing chats, to members in the chat with each, and outside the application. */
const sharing = <Params extends object>(contentOf: (params: Params, member: Account) => Shared) => ({
  toSessions(params: Params & { SessionIds: string[] }, asker: MemberAsker) {
    const member = acting(asker);
    // Comes before the card is built: one chat that the member does not take part in refuses the
    // whole request, and a feed item's share is not counted.
    const sessions = params.SessionIds.map((id) => sessionFor(member, id));
    send(member, sessions, contentOf(params, member));
  },
  withFriends(params: Params & { MemberIds: string[] }, asker: MemberAsker) {
    const member = acting(asker);
    const others = params.MemberIds.filter((id) => id !== member.id);
    // Built before the chats are looked up, because `sessionOfMembers` creates a chat that does
    // not exist yet. A card that cannot be built thus leaves no new, empty chat behind.
    const shared = contentOf(params, member);
    // Two chosen members mean two separate chats of two with the sender, not one group of three.
    send(
      member,
      others.map((id) => sessionOfMembers([member.id, theMember(id).id])),
      shared,
    );
  },
  /** The application has sent it to WeChat already. This only checks that the member may share it. */
  social(params: Params, asker: MemberAsker) {
    // The card is built and dropped; what matters is whether building it throws.
    contentOf(params, acting(asker));
  },
});

/**
 * Runs once for each request, so an item sent to three chats at once adds 1 to `shares`, not 3.
 */
const feedItem = sharing(({ FeedItemId }: { FeedItemId: string }, member) => {
  // If this throws, the count below stays as it was.
  const shared = content.sharedFeedItem(member, FeedItemId);
  const { shares } = feedItems.get(FeedItemId)!;
  feedItems.change(FeedItemId, { shares: shares + 1 });
  return shared;
});
const profile = sharing(({ MemberId }: { MemberId: string }) => content.sharedProfile(MemberId));
const tag = sharing(({ TagId }: { TagId: string }) => content.sharedTag(TagId));
/**
 * Passed as it is, because it takes the request's parameters themselves and not an id.
 */
const picture = sharing(content.sharedPicture);

const course = sharing(({ CourseId }: { CourseId: string }) => content.sharedCourse(CourseId));
const guide = sharing(({ GuideId }: { GuideId: string }) => content.sharedGuide(GuideId));
const opportunity = sharing(({ OpportunityId }: { OpportunityId: string }) => content.sharedOpportunity(OpportunityId));
const word = sharing(({ MedWordId }: { MedWordId: string }) => content.sharedWord(MedWordId));
const group = sharing(({ GroupId }: { GroupId: string }) => content.sharedGroup(GroupId));
const meetup = sharing(({ MeetupId }: { MeetupId: string }) => content.sharedMeetup(MeetupId));
const academy = sharing(({ AcademyId }: { AcademyId: string }) => content.sharedAcademy(AcademyId));
const summary = sharing(({ SummaryId }: { SummaryId: string }) => content.sharedSummary(SummaryId));

/**
 * Feed items and pictures have no entry for sharing outside the application; the other kinds have
 * all three.
 */
export const shareHandlers: Handlers = {
  shareToChatSessions: feedItem.toSessions,
  shareWithFriends: feedItem.withFriends,
  shareProfileToChatSessions: profile.toSessions,
  shareProfileWithFriends: profile.withFriends,
  shareProfileSocial: profile.social,
  shareTagToChatSessions: tag.toSessions,
  shareTagWithFriends: tag.withFriends,
  shareTagSocial: tag.social,
  shareImageToChatSessions: picture.toSessions,
  shareImageWithFriends: picture.withFriends,
  shareCourseToChatSessions: course.toSessions,
  shareCourseWithFriends: course.withFriends,
  shareCourseSocial: course.social,
  shareGuideToChatSessions: guide.toSessions,
  shareGuideWithFriends: guide.withFriends,
  shareGuideSocial: guide.social,
  shareOpportunityToChatSessions: opportunity.toSessions,
  shareOpportunityWithFriends: opportunity.withFriends,
  shareOpportunitySocial: opportunity.social,
  shareMedWordToChatSessions: word.toSessions,
  shareMedWordWithFriends: word.withFriends,
  shareMedWordSocial: word.social,
  shareGroupToChatSessions: group.toSessions,
  shareGroupWithFriends: group.withFriends,
  shareGroupSocial: group.social,
  shareMeetupToChatSessions: meetup.toSessions,
  shareMeetupWithFriends: meetup.withFriends,
  shareMeetupSocial: meetup.social,
  shareAcademyToChatSessions: academy.toSessions,
  shareAcademyWithFriends: academy.withFriends,
  shareAcademySocial: academy.social,
  shareSummaryToChatSessions: summary.toSessions,
  shareSummaryWithFriends: summary.withFriends,
  shareSummarySocial: summary.social,
};
