import { Text, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { COPYRIGHT_TYPE, CreatorType } from '../../../state/feeds/feedEnums';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';
import { type CardProps, cardStyles, countTap } from './cardProps';

function sourceOf({ ArticleType, ArticleSource, ...article }: AcademyArticle, language: Language) {
  if (ArticleType === COPYRIGHT_TYPE.Reprinted) return ArticleSource ?? '';
  if (ArticleType !== COPYRIGHT_TYPE.Original) return '';
  const isOwn = article.CreatorType === CreatorType.Individual;
  return inEitherLanguage(isOwn ? article.Creator?.DisplayName : article.Institution?.Name, language);
}

/** An article of the academy itself. */
export function OfficialUpdatesCard(props: CardProps<AcademyArticle>) {
  useTheme();
  const width = Math.floor((275 / 375) * useWindowDimensions().width);
  const { item, index, language, testID } = props;
  const source = sourceOf(item, language);
  const open = () => {
    countTap(props, item.Title);
    openScene('feedItemDetail', { FeedItemId: item.FeedItemId });
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, cardStyles.inStrip, styles.card, { width, height: Math.floor((152 / 275) * width) }]}
      onPress={open}
    >
      <Text numberOfLines={1} style={[cardStyles.quiet, props.isShowNew && styles.besideLabel]}>
        {source && `${strings('academy.source')}: ${source}`}
      </Text>
      <Text numberOfLines={2} style={[cardStyles.title, styles.title]}>
        {item.Title}
      </Text>
      <View style={styles.rest}>
        <Text numberOfLines={2} style={[cardStyles.text, styles.summary]}>
          {item.ContentSummary}
        </Text>
      </View>
      <Text style={cardStyles.quiet}>{formatTime(item.OriginalDate, 'yyyy-MM-dd')}</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { paddingHorizontal: 12, paddingVertical: 8 },
  // The label NEW lies on the corner.
  besideLabel: { marginLeft: 20 },
  title: { marginTop: 2, fontSize: 14, lineHeight: 19 },
  // Fills the space around the text: a text that does so itself shows more lines than `numberOfLines`.
  rest: { flex: 1 },
  summary: { marginTop: 3, fontSize: 12, lineHeight: 16 },
});
