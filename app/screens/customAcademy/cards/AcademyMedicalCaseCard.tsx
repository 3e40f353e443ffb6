import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { articlePicture } from './articlePicture';
import { type CardProps, cardStyles, countTap } from './cardProps';

/** A case with this tag opens the whole list of its module. */
const LIST_TAG = 'SpecialTagIdentify';
export const opensList = ({ Tags }: AcademyArticle, language: Language) =>
  Boolean(Tags?.some((tag) => tag?.TagName?.[language] === LIST_TAG));

/** A medical case that waits for comments. */
export function AcademyMedicalCaseCard(props: CardProps<AcademyArticle>) {
  useTheme();
  const { item, index, language, testID, ContentListItem: module, isLast } = props;
  const open = () => {
    countTap(props, item.Title);
    if (!module || !opensList(item, language)) {
      openScene('feedItemDetail', { FeedItemId: item.FeedItemId || item.kqvId || '' });
      return;
    }
    const { Name, SortCol, EntityType, TagIds: tagIds } = module;
    openScene('listByTagIds', { title: inEitherLanguage(Name, language), SortCol, EntityType, tagIds });
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, styles.card, isLast && styles.last]}
      onPress={open}
    >
      <Picture source={articlePicture(item)} contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={cardStyles.title}>
          {item.Title}
        </Text>
        <View style={styles.rest}>
          <Text numberOfLines={2} style={[cardStyles.text, styles.summary]}>
            {item.ContentSummary}
          </Text>
        </View>
        <View style={styles.comment}>
          <Picture source={Images.academy.add_comment} style={styles.icon} />
          <Text style={styles.commentText}>{strings('academy.comment')}</Text>
        </View>
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', height: 146, marginBottom: 16, padding: 16 },
  last: { marginBottom: 30 },
  picture: { width: 114, height: 114, borderRadius: 4 },
  texts: { flex: 1, minHeight: 114, marginLeft: 12 },
  // Fills the space around the text: a text that does so itself shows more lines than `numberOfLines`.
  rest: { flex: 1 },
  summary: { marginTop: 4 },
  comment: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
  icon: { width: 16, height: 16, marginRight: 4 },
  commentText: { fontSize: 13, lineHeight: 18, color: '$themeColor' },
});
