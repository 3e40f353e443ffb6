import { useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { createPost, type SentPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { keepUnsent, takeUnsent, unsentPosts } from '../../../state/feeds/unsentPosts';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { useKeptText } from '../../../utils/useKeptText';
import { useLastTry } from '../../../utils/useLastTry';
import { useNewest } from '../../../utils/useNewest';
import { type WrittenPost, writtenIn } from './postRecord';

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
 * The post that is being written, without its pictures. It is kept when the application closes. A post that got no
 * response is offered again after a restart, unless it turns out to have arrived.
 */
export function useWrittenPost(repGroupId = '', { failed, hasPictures, beginAnew }: Options) {
  const { dispatch, getState } = useStore<RootState>();
  const key = `post.${repGroupId}`;
  const lastTry = useLastTry(key, api.savePost);
  const [isSending] = useState(() => getState().feeds.startPost);
  const [initial] = useState(() => JSON.stringify(writtenIn(failed, repGroupId)));
  const { text: kept, load, setText: keep, forget } = useKeptText(key, initial);
  const written = useMemo(() => read(kept, repGroupId), [kept, repGroupId]);
  const isBegun = Boolean(failed) || hasPictures || kept !== initial;

  const newest = useNewest({ lastTry, beginAnew, isBegun });
  useEffect(() => {
    const takeUp = async () => {
      const { lastTry: last } = newest.current;
      const { sent } = (await last.read()) ?? {};
      if (!sent) return;
      const { userId } = getState().users;
      const isSent = ({ data }: SentPost) => data.Content === sent.Content;
      const findUnsent = () => (unsentPosts.get(userId) ?? []).filter(isSent);
      // After a restart the last try is all that is left of the post. Its pictures are gone.
      const isLost = !failed && !(await load()) && !findUnsent().length;
      if (isLost) keepUnsent(userId, { data: { ...sent, PictureFileNames: undefined, DateBucket: undefined } });
      if (await last.hasArrived()) {
        last.forget(sent);
        findUnsent().forEach((post) => takeUnsent(userId, post));
        // The composer may hold another one that failed.
        if (failed && isSent(failed)) newest.current.beginAnew();
      } else if (isLost && !newest.current.isBegun) newest.current.beginAnew();
    };
    if (!isSending) void takeUp();
  }, [failed, isSending, newest, getState, load]);

  return {
    written,
    change: (fields: Partial<WrittenPost>) =>
      keep((held) => JSON.stringify({ ...read(held, repGroupId), ...fields } satisfies WrittenPost)),
    async send(request: ReturnType<typeof createPost>) {
      const outcome = ask(dispatch, request);
      forget();
      lastTry.keep(request.data);
      if ((await outcome) !== 'done') return;
      lastTry.forget(request.data);
      showRootToast(strings('control.published'));
    },
    giveUp() {
      forget();
      if (!isSending && isBegun) lastTry.forget();
    },
  };
}
