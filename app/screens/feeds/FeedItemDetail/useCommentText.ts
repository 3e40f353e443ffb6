import { useSelector, useStore } from 'react-redux';
import type { FeedComment } from '../../../state/feeds/feedComment';
import { type Action, ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useKeptText } from '../../../utils/useKeptText';

const isOnItsWay = ({ feeds }: RootState, FeedItemId: string, text: string) =>
  Boolean(feeds.comments[FeedItemId]?.data.some(({ sending, Text }) => sending && Text === text));

/**
 * What the member writes about an item. It is kept until the server has it, and comes back when it cannot be sent, with
 * the comment that it answers.
 */
export function useCommentText(FeedItemId: string) {
  const store = useStore<RootState>();
  const { text, textNow, setText, forget } = useKeptText(`comment.${FeedItemId}`);
  const kept = useKeptText(`answered.${FeedItemId}`);
  const isSending = useSelector((state: RootState) => isOnItsWay(state, FeedItemId, text));

  const giveBack = (sent: string) => {
    const later = textNow();
    if (later === sent) return;
    setText(later && !isOnItsWay(store.getState(), FeedItemId, later) ? `${sent} ${later}` : sent);
  };
  return {
    field: {
      value: isSending ? '' : text,
      onChangeText(changed: string) {
        if (!changed) kept.forget();
        setText(changed);
      },
    },
    /** Whom the text that came back answers. */
    answered: text && !isSending && kept.text ? (JSON.parse(kept.text) as FeedComment) : undefined,
    async send(sent: string, request: Action, answered?: FeedComment) {
      const record = answered ? JSON.stringify(answered) : '';
      const outcome = ask(store.dispatch, request);
      setText(sent);
      kept.setText(record);
      if ((await outcome) === 'done') {
        forget(sent);
        kept.forget(record);
      } else if ((await outcome) === 'failed') {
        giveBack(sent);
        kept.setText(record);
      }
    },
  };
}
