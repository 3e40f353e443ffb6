import { useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { CommonArticleCard } from '../../../components/FeedCard/CommonArticleCard';
import { CommonFeedCard } from '../../../components/FeedCard/CommonFeedCard';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { sharePost } from '../../../state/feeds/actions';
import { FEED_IMAGE_GROUP_TYPE, FeedEntityType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useKeptText } from '../../../utils/useKeptText';
import { useLastTry } from '../../../utils/useLastTry';
import { useNewest } from '../../../utils/useNewest';
import { mayPost } from '../startPost';
import { Composer } from './Composer';
import { repostPreviewOf } from './postPreview';
import { useConnectionCheck } from './useConnectionCheck';

/** Passes an item on, with a note when the member has something to say. */
export function Repost({ item }: { item: FeedItem }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const store = useStore<RootState>();
  const isOnline = useConnectionCheck();
  const FeedItemId = item.OriginalId || item.FeedItemId;
  const key = `repost.${FeedItemId}`;
  const { text, setText, forgetForm } = useKeptText(key);
  const Note = text.trim();
  const lastTry = useLastTry(key, api.sharePost);

  // A note that has arrived, although its response was lost, is not offered again.
  const newest = useNewest({ lastTry, setText });
  useEffect(() => {
    const takeUp = async () => {
      const { lastTry: last, setText: change } = newest.current;
      const { sent } = (await last.read()) ?? {};
      if (!sent || !(await last.hasArrived())) return;
      last.forget(sent);
      change((held) => (held.trim() === sent.Note ? '' : held));
    };
    void takeUp();
  }, [newest]);

  const post = () => {
    if (!isOnline() || !mayPost(store.getState())) return;
    const { followFeedList } = store.getState().feeds;
    const isOnItsWay = followFeedList.some(({ sending, OriginalId }) => sending && OriginalId === FeedItemId);
    if (isOnItsWay) return showRootToast(strings('common.stillSending'));
    const share = { FeedItemId, Note };
    const preview = repostPreviewOf(store.getState(), item, share);
    lastTry.keep(share);
    scene.close();
    void ask(dispatch, sharePost(share, preview)).then((outcome) => {
      if (outcome !== 'done') return;
      forgetForm(text);
      showRootToast(strings('control.published'));
    });
  };

  return (
    <Composer
      text={text}
      onChangeText={setText}
      canPost={Boolean(Note)}
      hasContent={Boolean(Note)}
      onPost={post}
      onLeave={() => forgetForm(text)}
    >
      <View style={styles.item} onStartShouldSetResponderCapture={() => true} onResponderRelease={Keyboard.dismiss}>
        {item.EntityType === FeedEntityType.Article ? (
          <CommonArticleCard item={item} containerStyle={styles.article} />
        ) : (
          <CommonFeedCard
            item={item}
            language={language}
            showRightMenu={false}
            showBottom={false}
            imageGroupType={FEED_IMAGE_GROUP_TYPE.AddFeed}
            pressCard={Keyboard.dismiss}
            style={styles.card}
          />
        )}
      </View>
    </Composer>
  );
}

const styles = createStyles({
  item: { marginHorizontal: 16, borderRadius: 4, overflow: 'hidden', backgroundColor: '$f7AndFifthColor' },
  article: { padding: 12 },
  card: { marginBottom: 0, paddingBottom: 16, backgroundColor: 'transparent' },
});
