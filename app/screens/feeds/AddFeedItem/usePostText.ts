import { useState } from 'react';
import { useStore } from 'react-redux';
import { createPost, type SentPost } from '../../../state/feeds/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useKeptText } from '../../../utils/useKeptText';

const SENT = /^(\d+) ([^]*)$/;

/**
 * The text of the post that is being written. It outlives the end of the application, and so does that of a post on its
 * way until the server has it.
 */
export function usePostText(repGroupId = '', failed?: SentPost) {
  const { dispatch, getState } = useStore<RootState>();
  const sent = useKeptText(`sentPost.${repGroupId}`);
  const [isSending] = useState(() => getState().feeds.startPost);
  const [, sentAt, unanswered = ''] = (!isSending && SENT.exec(sent.text)) || [];
  const typed = useKeptText(`post.${repGroupId}`, failed?.data.Content ?? unanswered);
  return {
    text: typed.text,
    setText: typed.setText,
    /** When this very text was sent before the application ended. */
    sentBefore: (text: string) => (text && text === unanswered ? Number(sentAt) : undefined),
    async send(request: ReturnType<typeof createPost>) {
      const record = `${Math.floor(request.sentAt)} ${request.data.Content}`;
      const outcome = ask(dispatch, request);
      typed.forget();
      sent.setText(record);
      if ((await outcome) === 'done') sent.forget(record);
    },
    giveUp() {
      typed.forget();
      if (unanswered) sent.forget();
    },
  };
}
