import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { ArticleAuthorAndCount } from './ArticleAuthorAndCount';
import { ArticleFeedImage } from './ArticleFeedImage';
import { ArticleFeedTitle } from './ArticleFeedTitle';
import type { ActionHandler } from './cardProps';

interface Props {
  /** A feed item; a previewed one is named by `kqvId`. */
  data?: (Partial<FeedItem> & { kqvId?: string }) | null;
  language: Language;
  /** The institution on whose page it stands. */
  gId?: string;
  /** Told what changes while the item is open. */
  actionHandler?: ActionHandler;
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
          <ArticleFeedTitle data={data} language={language} />
          <ArticleAuthorAndCount data={data} language={language} showAuthor />
        </View>
        <ArticleFeedImage data={data} />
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
});
