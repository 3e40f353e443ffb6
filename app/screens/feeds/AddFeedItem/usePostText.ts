import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { createPost, type SentPost } from '../../../state/feeds/actions';
import { takeUnsent, unsentPosts } from '../../../state/feeds/unsentPosts';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { useKeptText } from '../../../utils/useKeptText';
import { useLastTry } from '../../../utils/useLastTry';
import { useNewest } from '../../../utils/useNewest';

/**
 * The text of the post that is being written. It is kept when the application closes. So is the text of a post without
 * a response, unless the post turns out to have arrived: then the composer starts empty.
 */
export function usePostText(repGroupId = '', failed: SentPost | undefined, beginAnew: () => void) {
  const { dispatch, getState } = useStore<RootState>();
  const key = `post.${repGroupId}`;
  const lastTry = useLastTry(key, api.savePost);
  const [isSending] = useState(() => getState().feeds.startPost);
  const [unanswered, setUnanswered] = useState('');
  const typed = useKeptText(key, failed?.data.Content ?? unanswered);

  const newest = useNewest({ lastTry, beginAnew });
  useEffect(() => {
    const takeUp = async () => {
      const { lastTry: last, beginAnew: begin } = newest.current;
      const { sent } = (await last.read()) ?? {};
      if (!sent) return;
      if (await last.hasArrived()) {
        last.forget(sent);
        const hasArrived = ({ data }: SentPost) => data.Content === sent.Content;
        const { userId } = getState().users;
        for (const post of unsentPosts.get(userId) ?? []) if (hasArrived(post)) takeUnsent(userId, post);
        // The composer may hold another one that failed.
        if (failed && hasArrived(failed)) begin();
      } else setUnanswered(sent.Content);
    };
    if (!isSending) void takeUp();
  }, [failed, isSending, newest, getState]);

  return {
    text: typed.text,
    setText: typed.setText,
    async send(request: ReturnType<typeof createPost>) {
      const outcome = ask(dispatch, request);
      typed.forget();
      lastTry.keep(request.data);
      if ((await outcome) !== 'done') return;
      lastTry.forget(request.data);
      showRootToast(strings('control.published'));
    },
    giveUp() {
      typed.forget();
      if (!isSending) lastTry.forget();
    },
  };
}
