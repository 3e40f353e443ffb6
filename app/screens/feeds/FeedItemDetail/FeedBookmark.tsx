import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { addHapticFeedback } from '../../../hoc/addHapticFeedback';
import { authDecorator } from '../../../navigations/authDecorator';
import { strings } from '../../../services/translations';
import { BOOKMARK_SERVICE_TYPE } from '../../../state/academy/contentTypes';
import type { BookmarkRemoval, NewBookmark } from '../../../services/api/endpoints/feeds';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import type { ValueOf } from '../../../utils/valueOf';
import { Picture } from '../../../components/Picture/Picture';
import { DimmingPressable } from '../../../components/Pressable/PressableOpacity';

/** What the owner is to ask of the server. */
export interface BookmarkRequest {
  params?: NewBookmark | BookmarkRemoval;
  apiType?: ValueOf<typeof BOOKMARK_SERVICE_TYPE>;
  /** Of the bookmark that is removed. */
  bookmarkId?: string;
  isFromPatientEdu?: boolean;
}

interface Props {
  isBookmark: boolean;
  bookmarkId?: string;
  /** The kind of what is bookmarked. */
  et: string;
  feedId: string;
  /** Sends the request; until it is done the button takes no further press. */
  onPress: (request: BookmarkRequest) => unknown;
  /** Accepted from callers that name the look; the icon follows the shown mode by itself. */
  isDark?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

export function FeedBookmark({ isBookmark, bookmarkId, et, feedId, onPress, itemContainerStyle }: Props) {
  useTheme();
  const [isBusy, setBusy] = useState(false);

  const send = async () => {
    setBusy(true);
    try {
      await onPress(
        isBookmark
          ? { params: { BookmarkId: bookmarkId ?? '' }, apiType: BOOKMARK_SERVICE_TYPE.UnBookMark, bookmarkId }
          : { params: { EntityId: feedId, EntityType: et }, apiType: BOOKMARK_SERVICE_TYPE.AddBookMark, bookmarkId },
      );
    } finally {
      setBusy(false);
    }
  };
  return (
    <DimmingPressable
      testID="articleDetail_bookmark_icon"
      accessibilityLabel={isBookmark ? strings('common.bookmarked') : strings('common.bookmark')}
      aria-selected={isBookmark}
      disabled={isBusy}
      style={[styles.button, itemContainerStyle]}
      onPress={addHapticFeedback(authDecorator(() => void send()))}
    >
      <Picture source={isBookmark ? Images.feed.booked : Images.feed.unBookmark} style={styles.icon} />
    </DimmingPressable>
  );
}

const styles = createStyles({
  button: { justifyContent: 'center', width: 40, height: 44 },
  icon: { width: 26, height: 26 },
});
