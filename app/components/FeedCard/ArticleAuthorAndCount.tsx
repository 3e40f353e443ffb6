import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import { CreatorType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';

interface Props {
  data?: Partial<FeedItem>;
  language: Language;
  /** Of the author's name. */
  numberOfLines?: number;
  showAuthor?: boolean;
}

/** How often an item was seen, with its author at the other end of the line. */
export function ArticleAuthorAndCount({ data = {}, language, numberOfLines = 1, showAuthor = false }: Props) {
  useTheme();
  const isByPerson = data.CreatorType === CreatorType.Individual;
  const author = isByPerson ? inEitherLanguage(data.Author, language) : getNameFromObj(data.Institution, language);
  return (
    <View style={styles.line}>
      <Text numberOfLines={numberOfLines} style={[styles.text, styles.author]}>
        {showAuthor && author}
      </Text>
      <Text style={styles.text}>{`${renderCount(data.NewsFeedViewCount ?? 0)} ${strings('common.views')}`}</Text>
    </View>
  );
}

const styles = createStyles({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  author: { flexShrink: 1, marginRight: 12 },
});
