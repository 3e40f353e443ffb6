import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { CreatorType, FeedEntityType } from '../../state/feeds/feedEnums';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { setOssImageSize } from '../../utils/setOssImageSize';
import { Picture } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import type { ActionHandler } from './cardProps';
import { postPicture } from '../../utils/postPicture';

interface Props {
  /** A feed item; a previewed one is named by `kqvId`. */
  data?: (Partial<FeedItem> & { kqvId?: string }) | null;
  language: Language;
  /** The institution on whose page it stands. */
  gId?: string;
  /** Told what changes while the item is open. */
  actionHandler?: ActionHandler;
}

const isArticle = ({ EntityType }: Partial<FeedItem>) => EntityType === FeedEntityType.Article;

const authorOf = ({ CreatorType: type, Author, Institution }: Partial<FeedItem>, language: Language) =>
  type === CreatorType.Individual ? inEitherLanguage(Author, language) : inEitherLanguage(Institution?.Name, language);

function pictureOf(item: Partial<FeedItem>) {
  const { CoverImageFileName = '', PictureFileNames } = item;
  if (isArticle(item)) return postPicture(item, CoverImageFileName) + setOssImageSize(240, 240, 'png');
  return PictureFileNames?.[0] ? postPicture(item, PictureFileNames[0]) : Images.group.group_news_feed_default_pic;
}

/** An article or post on one narrow row, with its picture at the end. */
export function CustomArticleFeedCard({ data, language, gId, actionHandler }: Props) {
  useTheme();
  if (!data) return null;
  const id = data.FeedItemId || data.kqvId;
  return (
    <TouchableHighlightEx
      testID="compact_article"
      style={styles.card}
      onPress={() => id && openScene('feedItemDetail', { FeedItemId: id, gId, actionHandler })}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {inEitherLanguage(isArticle(data) ? data.Title : data.ContentSummary, language)}
          </Text>
          <View style={styles.foot}>
            <Text numberOfLines={1} style={styles.author}>
              {authorOf(data, language)}
            </Text>
            <Text style={styles.views}>{`${renderCount(data.NewsFeedViewCount ?? 0)} ${strings('common.views')}`}</Text>
          </View>
        </View>
        <Picture
          source={pictureOf(data)}
          placeholder={Images.group.group_news_feed_default_pic}
          contentFit="cover"
          style={styles.picture}
        />
      </View>
    </TouchableHighlightEx>
  );
}

const styles = createStyles({
  card: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  texts: { flex: 1, justifyContent: 'space-between', minHeight: 80, marginRight: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  author: { flexShrink: 1, marginRight: 12, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  views: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  picture: { width: 80, height: 80, borderRadius: 2 },
});
