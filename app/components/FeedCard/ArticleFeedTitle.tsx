import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  data?: Partial<FeedItem>;
  language: Language;
  numberOfLines?: number;
}

/** An article's title, or what another item says. */
export function ArticleFeedTitle({ data = {}, language, numberOfLines = 2 }: Props) {
  useTheme();
  const { EntityType, Title, ContentSummary } = data;
  return (
    <Text numberOfLines={numberOfLines} style={styles.title}>
      {inEitherLanguage(EntityType === FeedEntityType.Article ? Title : ContentSummary, language)}
    </Text>
  );
}

const styles = createStyles({ title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' } });
