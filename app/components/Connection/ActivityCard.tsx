/*
 * Draws one activity as a row: the day at the left, the content at the right. A post that the
 * member created is shown directly, while any other activity gets a line saying what was done and
 * the post in a bordered quote below. ActivityContentCard draws the post in both cases, and a
 * press on the row opens the detail page of that post.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { ActivitiesType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { DateCard } from '../DateCard';
import { ActivityTypeText } from '../FeedCard/ActivityTypeText';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { ActivityContentCard } from './ActivityContentCard';

interface Props {
  item: FeedItem;
  /**
   * Leaves out the line below the row. When it is not given, the line is drawn.
   */
  isLast?: boolean;
}

/** One thing that a member did, beside its day. */
export const ActivityCard = memo(function ActivityCard({ item, isLast }: Props) {
  useTheme();
  // Decides both the layout and the size: only here is original passed on, which gives the larger
  // picture and text.
  const isOwn = item.ActivityType === ActivitiesType.Create;
  return (
    <PressableOpacity
      testID="activity_card"
      style={styles.row}
      onPress={() => openScene('feedItemDetail', { FeedItemId: item.FeedItemId })}
    >
      <View style={styles.date}>
        <DateCard time={item.CreatedDate} />
      </View>
      <View style={[styles.content, !isLast && styles.bordered]}>
        {isOwn ? (
          <ActivityContentCard original item={item} />
        ) : (
          <>
            <ActivityTypeText activityType={item.ActivityType} activityNote={item.ActivityNote} />
            <View style={styles.quote}>
              <ActivityContentCard item={item} />
            </View>
          </>
        )}
      </View>
    </PressableOpacity>
  );
});

/**
 * The content starts 72 from the row's left edge: 16 of padding, 48 for the date and 8 of margin.
 */
const styles = createStyles({
  row: { flexDirection: 'row', paddingTop: 12, paddingHorizontal: 16 },
  date: { width: 48, marginRight: 8 },
  content: { flex: 1, minHeight: 60, paddingBottom: 12 },
  bordered: { borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  quote: { marginTop: 8, padding: 8, borderWidth: 0.5, borderColor: '$borderColor2', borderRadius: 4 },
});
