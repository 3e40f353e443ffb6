import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useStore } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import type { Language } from '../../services/constants/locale';
import { unshareItem } from '../../state/feeds/actions';
import { ActivitiesType, FeedActionType, FeedEntityType, FeedLike } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { CommonArticleCard } from './CommonArticleCard';
import { ContentSummaryCard, type NoteTranslation } from './ContentSummaryCard';
import type { PressCount } from './FeedBottomAction';
import { FeedCardBottom } from './FeedCardBottom';
import { FeedUser } from './FeedUser';
import { dispatchLike, openComments, openItem, openOriginal, shareItem, showMenu } from './itemActions';
import { OriginalFeedCard } from './OriginalFeedCard';
import { sendingLook } from './sendingLook';

interface Props extends NoteTranslation {
  item: FeedItem;
  language: Language;
  index?: number;
  customStyles?: { cardContainer?: StyleProp<ViewStyle> };
  showRightMenu?: boolean;
  showFeedCardBottom?: boolean;
  /** The note takes no taps: the card already stands in the detail. */
  pressCardDisabled?: boolean;
}

/** The card of an item that a member passed on with a note. */
export const ShareFeedCard = memo(function ShareFeedCard({
  item,
  language,
  index,
  customStyles,
  showRightMenu = true,
  showFeedCardBottom = true,
  pressCardDisabled,
  ...translation
}: Props) {
  useTheme();
  const store = useStore<RootState>();
  const { FeedItemId, ActivityUser, ActivityNote } = item;
  const pressOriginal = useGuardedPress(() => openOriginal(item));

  const showRepostMenu = () => {
    const { memberId } = store.getState().users;
    const isOwn = Boolean(memberId) && ActivityUser?.MemberId === memberId;
    showMenu(FeedItemId, isOwn ? () => void store.dispatch(unshareItem(FeedItemId)) : undefined);
  };
  const pressCount: PressCount = (action, change) => {
    if (action === FeedLike) dispatchLike(store, change);
    else if (action.type === FeedActionType.Share) shareItem(store, item);
    else openComments(item);
  };

  return (
    <View style={[styles.card, sendingLook(item), customStyles?.cardContainer]}>
      <FeedUser
        data={ActivityUser}
        language={language}
        activityType={ActivitiesType.Share}
        index={index}
        showRightMenu={showRightMenu}
        onPressRight={showRepostMenu}
      />
      <View style={styles.note}>
        <ContentSummaryCard
          {...translation}
          ContentSummary={ActivityNote}
          ContentLang={item.NoteLang}
          language={language}
          index={index}
          numberOfLines={null}
          feedItemId={FeedItemId}
          pressCard={pressCardDisabled ? undefined : () => openItem(item)}
          onPressTranslate={pressCardDisabled ? undefined : () => openItem(item, { scrollToTranslate: true })}
        />
      </View>
      <Pressable testID="original_feed" style={styles.original} onPress={() => pressOriginal()}>
        {item.EntityType === FeedEntityType.Article ? (
          <CommonArticleCard
            item={item}
            coverImageWidth={102}
            containerStyle={styles.article}
            titleStyle={styles.articleTitle}
          />
        ) : (
          <OriginalFeedCard data={item} language={language} />
        )}
      </Pressable>
      {showFeedCardBottom && <FeedCardBottom data={item} language={language} index={index} onPressCount={pressCount} />}
    </View>
  );
});

const styles = createStyles({
  card: { paddingTop: 16, marginBottom: '$grid', backgroundColor: '$backgroundThirdColor' },
  note: { marginTop: 10, marginHorizontal: 16 },
  original: { marginTop: 12, marginHorizontal: 16, borderRadius: 4, backgroundColor: '$f7AndFifthColor' },
  article: { padding: 8 },
  articleTitle: { fontSize: 14, lineHeight: 20 },
});
