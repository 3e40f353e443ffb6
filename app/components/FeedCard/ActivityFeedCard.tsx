import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { ActivitiesType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { CommonFeedCard } from './CommonFeedCard';
import { FeedActivityTypeText } from './FeedActivityTypeText';
import { FeedCommentBottom } from './FeedCommentBottom';
import { openMember } from './itemActions';

interface Props {
  item: FeedItem;
  language: Language;
  index?: number;
  customStyles?: { cardContainer?: StyleProp<ViewStyle> };
}

/** A post that came here because somebody commented on it, liked it or passed it on. */
export const ActivityFeedCard = memo(function ActivityFeedCard({ item, language, index, customStyles }: Props) {
  useTheme();
  // The post itself is shown as its author made it.
  const post = useMemo(() => ({ ...item, ActivityType: ActivitiesType.Create }), [item]);
  return (
    <View style={[styles.card, customStyles?.cardContainer]}>
      <FeedActivityTypeText item={item} language={language} />
      <CommonFeedCard item={post} language={language} index={index} style={styles.post} />
      {item.ActivityType === ActivitiesType.Comment && (
        <FeedCommentBottom item={item} language={language} onAvatarPress={() => openMember(item.ActivityUser)} />
      )}
    </View>
  );
});

const styles = createStyles({
  card: { marginBottom: '$grid', backgroundColor: '$backgroundThirdColor' },
  post: { marginBottom: 0 },
});
