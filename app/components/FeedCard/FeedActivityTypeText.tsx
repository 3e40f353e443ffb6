import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { ActivitiesType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';

const activityText = (type?: string) => {
  if (type === ActivitiesType.Comment) return strings('feeds.commented');
  if (type === ActivitiesType.Like) return strings('feeds.liked');
  return type === ActivitiesType.Share ? strings('feeds.shared') : '';
};

/** Above a card: who did what to the item. */
export const FeedActivityTypeText = memo(function FeedActivityTypeText({
  item,
  language,
}: {
  item: FeedItem;
  language: Language;
}) {
  useTheme();
  if (!item.ActivityUser) return null;
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {inEitherLanguage(item.ActivityUser.DisplayName, language)}
      </Text>
      <Text numberOfLines={1} style={styles.activity}>
        {activityText(item.ActivityType)}
      </Text>
    </View>
  );
});

const styles = createStyles({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 32,
    marginLeft: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  name: { maxWidth: 250, marginRight: 5, fontSize: 12, lineHeight: 16, fontWeight: '500', color: '$fontColor2' },
  activity: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
});
