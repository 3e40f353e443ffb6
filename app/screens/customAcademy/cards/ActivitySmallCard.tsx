import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { FeedEntityType } from '../../../state/feeds/feedEnums';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';
import { articlePicture } from './articlePicture';
import { type CardProps, cardStyles, countTap } from './cardProps';

/** An article or a post in a small row. */
export function ActivitySmallCard(props: CardProps<AcademyArticle>) {
  useTheme();
  const { item, index, testID } = props;
  const open = () => {
    countTap(props, item.Title);
    openScene('feedItemDetail', { FeedItemId: item.FeedItemId || item.kqvId || '' });
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, styles.card, props.isLast && styles.last]}
      onPress={open}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[cardStyles.title, styles.title]}>
          {item.EntityType === FeedEntityType.Article ? item.Title : item.ContentSummary}
        </Text>
        <Text style={cardStyles.quiet}>{`${renderCount(item.NewsFeedViewCount)} ${strings('common.views')}`}</Text>
      </View>
      <Picture source={articlePicture(item)} contentFit="cover" style={styles.picture} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', height: 80, marginBottom: 12, overflow: 'hidden' },
  last: { marginBottom: 30 },
  texts: { flex: 1, paddingHorizontal: 12, paddingVertical: 10 },
  title: { flex: 1 },
  picture: { width: 80, height: 80 },
});
