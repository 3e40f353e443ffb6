import { createSession, storeMessage } from './sessions';
import { sampleChats, type SampleChat } from './samples/memberChats';
import { type Shared, sharedProfile, sharedTag } from './sharedContent';

const MINUTE = 60_000;

type Said = SampleChat['lines'][number][1];

function contentOf(said: Said): Partial<Shared> & Pick<Shared, 'content'> {
  if (typeof said === 'string') return { content: { text: said } };
  if ('tag' in said) return sharedTag(said.tag);
  if ('profile' in said) return sharedProfile(said.profile);
  return { content: { image: said.image } };
}

/** Some minutes lie between two messages of a chat. */
function addMemberChat({ members, ago, unread = 0, isMuted, lines }: SampleChat) {
  const [reader] = members;
  const end = Date.now() - ago * MINUTE;
  const begin = end - lines.length * 3 * MINUTE;
  const session = createSession({
    id: `chat-${members.join('-')}`,
    kind: 'Members',
    at: begin,
    memberIds: members,
    mutedBy: isMuted ? [reader] : [],
  });
  lines.forEach(([authorId, said], index) => {
    const at = end - (lines.length - 1 - index) * 3 * MINUTE;
    const unreadBy = index >= lines.length - unread ? [reader] : [];
    storeMessage(session, { id: `${session.id}-${index}`, authorId, at, unreadBy, ...contentOf(said) });
  });
}

export function addSampleChat() {
  sampleChats.forEach(addMemberChat);
}
