import { serverTime } from '../../../services/api/http';
import type { Try } from '../../../services/api/once';
import type { NewPost } from '../../../state/feeds/actions';
import { SENT_POSTS } from '../../../state/feeds/unsentPosts';
import { useKeptText } from '../../../utils/useKeptText';

/** Nobody writes the same text twice in one name. */
export const isSamePost = (one?: NewPost, other?: NewPost) =>
  one?.Content === other?.Content && one?.RepGroupId === other?.RepGroupId;

/** Earlier versions kept the last post alone. */
const parse = (text?: string) => (text ? [JSON.parse(text)].flat() : []) as Try<NewPost>[];

/** The posts that were sent, until the server is known to have them. They outlive the end of the application. */
export function useSentPosts() {
  const { textNow, load, setText } = useKeptText(SENT_POSTS);
  const without = (post: NewPost) => parse(textNow()).filter(({ sent }) => !isSamePost(sent, post));
  const find = (post: NewPost) => parse(textNow()).find(({ sent }) => isSamePost(sent, post));
  return {
    load: async () => parse(await load()),
    /** A post that is sent again keeps its first time, because the first try may have arrived. */
    add: (sent: NewPost) =>
      setText(JSON.stringify([...without(sent), { sent, at: find(sent)?.at ?? serverTime() } satisfies Try<NewPost>])),
    drop(post: NewPost) {
      if (!find(post)) return;
      const left = without(post);
      setText(left.length ? JSON.stringify(left) : '');
    },
  };
}
