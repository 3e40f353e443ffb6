/*
 * Hands the author, institution and activity of a feed item to FeedUser, and sets the sizes of the
 * avatar and the logo for it.
 */
import { View } from 'react-native';
import { FeedUser } from '../../../components/FeedCard/FeedUser';
import type { Language } from '../../../services/constants/locale';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { createStyles } from '../../../theme/styleSheet';

/** The author of the item in detail. */
export const AuthorLine = ({ item, language }: { item: FeedItem; language: Language }) => (
  <View style={styles.line}>
    <FeedUser
      data={item.Creator}
      language={language}
      creatorType={item.CreatorType}
      institution={item.Institution}
      activityType={item.ActivityType}
      avatarStyle={styles.avatar}
      groupLogoStyle={styles.logo}
    />
  </View>
);

/**
 * Half of 40 as radius makes the avatar a circle, while the logo of equal size stays a square with
 * slightly rounded corners.
 */
const styles = createStyles({
  line: { flex: 1 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  logo: { width: 40, height: 40, borderRadius: 2 },
});
