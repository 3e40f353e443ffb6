import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { createStyles } from '../../../theme/styleSheet';
import { timeAgo } from '../../../utils/dates';
import { ViewCount } from '../../../components/ViewCount';
import { LikeCard } from '../../../components/FeedDetail/LikeCard';

interface Props {
  data: Partial<FeedItem>;
  likeList: readonly MemberSummary[];
  language: string;
  onLikeCardPress: () => void;
}

/** When the item was published, how often it was seen, and who likes it. */
export function FeedInfoBar({ data, likeList, language, onLikeCardPress }: Props) {
  useTheme();
  return (
    <View style={styles.bar}>
      <Text style={styles.date}>{timeAgo(data.PublishTime ?? data.CreatedDate, language)}</Text>
      <View style={styles.counts}>
        <ViewCount count={data.NewsFeedViewCount} language={language} />
        {Boolean(data.LikeCount) && (
          <LikeCard data={likeList} count={data.LikeCount} language={language} onLikeCardPress={onLikeCardPress} />
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  bar: { paddingVertical: 16, paddingHorizontal: 16 },
  date: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  counts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 17, minHeight: 20 },
});
