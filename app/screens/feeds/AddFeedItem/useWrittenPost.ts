import { useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { api } from '../../../services/api';
import type { Try } from '../../../services/api/once';
import { strings } from '../../../services/translations';
import type { createPost, NewPost, SentPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { keepUnsent, takeUnsent, unsentPosts } from '../../../state/feeds/unsentPosts';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { useKeptText } from '../../../utils/useKeptText';
import { hasReached } from '../../../utils/useLastTry';
import { useNewest } from '../../../utils/useNewest';
import { type WrittenPost, writtenIn } from './postRecord';
import { isSamePost, useSentPosts } from './useSentPosts';

/** Earlier versions kept the text alone. In the name of an institution, it may have been for the members only. */
const read = (kept: string, repGroupId: string): WrittenPost =>
  kept.startsWith('{"text":')
    ? JSON.parse(kept)
    : { text: kept, url: '', tags: [], area: repGroupId ? undefined : FeedArea.public };

interface Options {
  /** The failed post that the composer has taken over. */
  failed?: SentPost;
  hasPictures: boolean;
  /** Opens the composer again: empty, or with the next post that failed. */
  beginAnew: () => void;
}

/**
 * The post that is being written, without its pictures. It is kept when the application closes. Posts that got no
 * response are offered again after a restart, unless they turn out to have arrived.
 */
export function useWrittenPost(repGroupId = '', { failed, hasPictures, beginAnew }: Options) {
  const { dispatch, getState } = useStore<RootState>();
  const sentPosts = useSentPosts();
  const [initial] = useState(() => JSON.stringify(writtenIn(failed, repGroupId)));
  const { text: kept, setText: keep, forget } = useKeptText(`post.${repGroupId}`, initial);
  const written = useMemo(() => read(kept, repGroupId), [kept, repGroupId]);
  const isBegun = Boolean(failed) || hasPictures || kept !== initial;

  const newest = useNewest({ sentPosts, beginAnew, isBegun });
  useEffect(() => {
    const { userId } = getState().users;
    const findUnsent = (sent: NewPost) => (unsentPosts.get(userId) ?? []).filter(({ data }) => isSamePost(data, sent));

    /** Returns whether the post was lost, and is now among the unsent ones. */
    const takeUp = async (last: Try<NewPost>) => {
      const { sent } = last;
      const isTaken = isSamePost(failed?.data, sent);
      // After a restart the last try is all that is left of the post. Its pictures are gone.
      const isLost = !isTaken && !findUnsent(sent).length;
      if (isLost) keepUnsent(userId, { data: { ...sent, PictureFileNames: undefined, DateBucket: undefined } });
      if (!(await hasReached(api.savePost, last))) return isLost;
      newest.current.sentPosts.drop(sent);
      findUnsent(sent).forEach((post) => takeUnsent(userId, post));
      if (isTaken) newest.current.beginAnew();
      return false;
    };
    const takeUpAll = async () => {
      const { followFeedList } = getState().feeds;
      const isOnItsWay = ({ sent }: Try<NewPost>) =>
        followFeedList.some(
          ({ sending, ContentSummary: Content = '', Institution }) =>
            sending && isSamePost({ Content, RepGroupId: Institution?.Id }, sent),
        );
      const tries = (await newest.current.sentPosts.load()).filter((last) => !isOnItsWay(last));
      const areLost = await Promise.all(tries.map(takeUp));
      if (areLost.includes(true) && !newest.current.isBegun) newest.current.beginAnew();
    };
    void takeUpAll();
  }, [failed, newest, getState]);

  const dropFailed = () => failed && sentPosts.drop(failed.data);
  return {
    written,
    change(fields: Partial<WrittenPost>) {
      // From now on the draft stands for the post that failed.
      dropFailed();
      keep((held) => JSON.stringify({ ...read(held, repGroupId), ...fields } satisfies WrittenPost));
    },
    async send(request: ReturnType<typeof createPost>) {
      const outcome = ask(dispatch, request);
      forget();
      if (!isSamePost(failed?.data, request.data)) dropFailed();
      sentPosts.add(request.data);
      if ((await outcome) !== 'done') return;
      sentPosts.drop(request.data);
      showRootToast(strings('control.published'));
    },
    giveUp() {
      forget();
      dropFailed();
    },
  };
}
