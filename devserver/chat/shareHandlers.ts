import type { Account } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { feedItems } from '../feeds/feedItems';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { theMember } from '../people/members';
import { addMessage } from './memberChats';
import { sessionFor, sessionOfMembers, type StoredSession } from './sessions';
import { type Shared, sharedFeedItem, sharedPicture, sharedProfile, sharedTag } from './sharedContent';

function send(member: Account, sessions: StoredSession[], { kind, content }: Shared) {
  if (!sessions.length) throw new Refusal('Choose somebody first.');
  for (const session of sessions) addMessage(session, { authorId: member.id, kind, content });
}

/** The two ways to send something to others: into chats that there are, and to members each in the chat with them. */
const sharing = <Params extends object>(contentOf: (params: Params, member: Account) => Shared) => ({
  toSessions(params: Params & { SessionIds: string[] }, asker: MemberAsker) {
    const member = acting(asker);
    const sessions = params.SessionIds.map((id) => sessionFor(member, id));
    send(member, sessions, contentOf(params, member));
  },
  withFriends(params: Params & { MemberIds: string[] }, asker: MemberAsker) {
    const member = acting(asker);
    const others = params.MemberIds.filter((id) => id !== member.id);
    const content = contentOf(params, member);
    send(
      member,
      others.map((id) => sessionOfMembers([member.id, theMember(id).id])),
      content,
    );
  },
});

const feedItem = sharing(({ FeedItemId }: { FeedItemId: string }, member) => {
  const shared = sharedFeedItem(member, FeedItemId);
  const { shares } = feedItems.get(FeedItemId)!;
  feedItems.change(FeedItemId, { shares: shares + 1 });
  return shared;
});
const profile = sharing(({ MemberId }: { MemberId: string }) => sharedProfile(MemberId));
const tag = sharing(({ TagId }: { TagId: string }) => sharedTag(TagId));
const picture = sharing(sharedPicture);

export const shareHandlers: Handlers = {
  shareToChatSessions: feedItem.toSessions,
  shareWithFriends: feedItem.withFriends,
  shareProfileToChatSessions: profile.toSessions,
  shareProfileWithFriends: profile.withFriends,
  shareTagToChatSessions: tag.toSessions,
  shareTagWithFriends: tag.withFriends,
  shareImageToChatSessions: picture.toSessions,
  shareImageWithFriends: picture.withFriends,
};
