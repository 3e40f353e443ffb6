import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { type Action, ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { useKeptText } from '../../../utils/useKeptText';
import { useNewest } from '../../../utils/useNewest';

const isOnItsWay = ({ feeds }: RootState, FeedItemId: string, text: string) =>
  Boolean(feeds.comments[FeedItemId]?.data.some(({ sending, Text }) => sending && Text === text));

/**
 * What the member writes about an item, or in answer to one of its comments. It is kept by this key until the server has
 * it, and comes back when it cannot be sent.
 */
export function useCommentText(FeedItemId: string, key: string) {
  const store = useStore<RootState>();
  const { text, textNow, setText, forget } = useKeptText(key);
  const isSending = useSelector((state: RootState) => isOnItsWay(state, FeedItemId, text));
  /** The next comment may begin like the one on its way. So what was typed since stays in sight. */
  const [typedAs, setTypedAs] = useState('');
  const newestTypedAs = useNewest(typedAs);

  const giveBack = (sent: string) => {
    const later = textNow();
    if (later === sent) return;
    setText(later && !isOnItsWay(store.getState(), FeedItemId, later) ? `${sent} ${later}` : sent);
  };
  return {
    field: {
      value: isSending && typedAs !== key ? '' : text,
      onChangeText(typed: string) {
        setTypedAs(key);
        setText(typed);
      },
    },
    async send(sent: string, request: Action) {
      const outcome = ask(store.dispatch, request);
      setTypedAs('');
      setText(sent);
      if ((await outcome) === 'done') {
        if (newestTypedAs.current !== key) forget(sent);
      } else if ((await outcome) === 'failed') giveBack(sent);
      return outcome;
    },
  };
}
