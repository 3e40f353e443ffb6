import { useState } from 'react';
import { useStore } from 'react-redux';
import { strings } from '../../../services/translations';
import { createPost, type SentPost } from '../../../state/feeds/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { showRootToast } from '../../../utils/rootToast';
import { useKeptText } from '../../../utils/useKeptText';

/**
 * The text of the post that is being written. It outlives the end of the application, and so does that of a post on its
 * way until the server has it.
 */
export function usePostText(repGroupId = '', failed?: SentPost) {
  const { dispatch, getState } = useStore<RootState>();
  const sent = useKeptText(`sentPost.${repGroupId}`);
  const [isSending] = useState(() => getState().feeds.startPost);
  const unanswered = isSending ? '' : sent.text;
  const typed = useKeptText(`post.${repGroupId}`, failed?.data.Content ?? unanswered);
  return {
    text: typed.text,
    setText: typed.setText,
    async send(request: ReturnType<typeof createPost>) {
      const { Content } = request.data;
      const outcome = ask(dispatch, request);
      typed.forget();
      sent.setText(Content);
      if ((await outcome) !== 'done') return;
      sent.forget(Content);
      showRootToast(strings('control.published'));
    },
    giveUp() {
      typed.forget();
      if (unanswered) sent.forget();
    },
  };
}
