import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { avatarOf, UserAvatar } from '../UserAvatar';

interface Props {
  item: FeedItem;
  language: Language;
  onAvatarPress?: () => void;
}

/** Below a card: the comment that brought the item here. */
export const FeedCommentBottom = memo(function FeedCommentBottom({ item, language, onAvatarPress }: Props) {
  useTheme();
  const commentor = item.ActivityUser;
  if (!commentor) return null;
  return (
    <View style={styles.row}>
      <UserAvatar {...avatarOf(commentor)} avatarStyle={styles.avatar} onAvatarPress={onAvatarPress} />
      <Text numberOfLines={1} style={styles.name}>
        {inEitherLanguage(commentor.DisplayName, language)}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {item.ActivityNote}
      </Text>
    </View>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 0.5,
    borderTopColor: '$borderColor2',
  },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  name: { maxWidth: 80, marginLeft: 8, fontSize: 13, lineHeight: 24, fontWeight: '500', color: '$fontColor2' },
  text: { flex: 1, marginLeft: 8, fontSize: 14, lineHeight: 24, color: '$fontColor2' },
});
