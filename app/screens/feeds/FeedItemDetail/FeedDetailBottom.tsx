import { useEffect, useRef } from 'react';
import { Platform, Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { academyType } from '../../../state/academy/contentTypes';
import { FeedActionType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import type { PressCount } from '../../../components/FeedCard/FeedBottomAction';
import { FeedCardHeart } from '../../../components/FeedCard/FeedCardHeart';
import { FeedCounts } from '../../../components/FeedCard/FeedCounts';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { type BookmarkRequest, FeedBookmark } from './FeedBookmark';

interface Props {
  data: FeedItem;
  language: string;
  /** Takes over the focus from the comment field, which closed after sending. */
  takesFocus: boolean;
  /** Receives the heart's press and that of the share button. */
  onPress: PressCount;
  onPressInput: () => void;
  onPressBookmark: (request: BookmarkRequest) => unknown;
}

const sharing = { type: FeedActionType.Share, countField: 'ShareCount', iconSrc: Images.feed.home_icon_share } as const;

/** What can be done to the item in detail: comment, like, bookmark, share. */
export function FeedDetailBottom({ data, language, takesFocus, onPress, onPressInput, onPressBookmark }: Props) {
  useTheme();
  const { FeedItemId, EntityType, ActivityType, BookmarkId } = data;
  const begin = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS === 'web' && takesFocus) begin.current?.focus();
    // oxlint-disable-next-line react/exhaustive-deps -- only when the bar appears
  }, []);
  const hasBookmark = EntityType === academyType.Article && !ActivityType;
  return (
    <View style={styles.bar}>
      <PressableOpacity
        ref={begin}
        testID="articleDetail_comment_input"
        hitSlop={7}
        style={styles.field}
        onPress={onPressInput}
      >
        <Text numberOfLines={1} style={styles.hint}>
          {strings('feeds.say_something')}
        </Text>
      </PressableOpacity>
      <View style={[styles.actions, hasBookmark && styles.moreActions]}>
        <FeedCardHeart
          testID="articleDetail_like_icon"
          feedId={FeedItemId}
          count={data.LikeCount}
          isLike={data.ILiked}
          language={language}
          itemContainerStyle={styles.slot}
          iconStyle={styles.icon}
          textStyle={styles.count}
          onPress={onPress}
        />
        {hasBookmark && (
          <FeedBookmark
            isBookmark={Boolean(BookmarkId)}
            bookmarkId={BookmarkId}
            et={academyType.Article}
            feedId={FeedItemId}
            itemContainerStyle={styles.slot}
            onPress={onPressBookmark}
          />
        )}
        <FeedCounts
          ignoreAuth
          testID="articleDetail_share_icon"
          type={sharing}
          data={data}
          itemContainerStyle={styles.slot}
          iconStyle={styles.icon}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', alignItems: 'center', height: 50, paddingLeft: 16 },
  field: {
    flex: 1,
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: '$whiteF6AndDarkFont7',
  },
  hint: { fontSize: 12, lineHeight: 16, color: '$commonDarkFont2' },
  actions: { flexDirection: 'row', justifyContent: 'space-between', width: 114, marginLeft: 16 },
  moreActions: { width: 171 },
  slot: { width: 42 },
  icon: { width: 26, height: 26 },
  // At the upper right of the heart.
  count: { marginLeft: 1, marginBottom: 10, fontSize: 10, lineHeight: 12, fontWeight: '600' },
});
