/*
 * Draws one bookmark as a row that can be swiped to delete it. The outer component adds the gap,
 * the swipe button and a name for the row, while `Card` picks the view that suits the kind.
 * Nothing checks the preview at run time: the casts rely on `kind` alone, so it has to be the kind
 * with which the bookmarks were requested.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import CourseListItem from '../../../components/Course/CourseListItem';
import { ArticleCardView } from '../../../components/FeedCard/ArticleCardView';
import { CustomArticleFeedCard } from '../../../components/FeedCard/CustomArticleFeedCard';
import { OpportunityItem } from '../../../components/FeedCard/OpportunityItem';
import { GuideListItem } from '../../../components/Guide/GuideListItem';
import { MedWordListItem } from '../../../components/MedicalEnglish/MedWordListItem';
import { SwipeRow } from '../../../components/SwipeComponent/SwipeRow';
import type { SwipeRowHandle } from '../../../components/SwipeComponent/SwipeableRow';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import type { GuideSummary } from '../../../state/academy/guideSummary';
import type { Bookmark } from '../../../state/feeds/bookmark';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { MedWord } from '../../../state/medicalEnglish/medWord';
import type { OpportunitySummary } from '../../../state/opportunity/opportunitySummary';
import { createStyles } from '../../../theme/styleSheet';
import { inEitherLanguage } from '../../../services/translations/byLanguage';

/**
 * These names are also sent to the server by `useBookmarks` and are the keys of its
 * `followedKinds`. A new kind needs an entry there, a tab in `Bookmark` and a branch in `Card`.
 */
export type BookmarkKind = 'Article' | 'Course' | 'Guide' | 'Opportunity' | 'MedWord';

interface CardProps {
  kind: BookmarkKind;
  bookmark: Bookmark;
  index: number;
  language: Language;
  /** Articles of an academy take less room. */
  isCompact: boolean;
}

function Card({ kind, bookmark, index, language, isCompact }: CardProps) {
  const { EntityId, Preview } = bookmark;
  // Comes before the casts, which all expect a preview. The swipe row lies outside this component,
  // so a bookmark whose item is gone can still be deleted.
  if (!Preview) return <Text style={styles.removed}>{strings('feeds.deleted')}</Text>;
  if (kind === 'Course') {
    return <CourseListItem bookmark item={{ EntityId, Preview: Preview as CourseSummary }} language={language} />;
  }
  if (kind === 'Guide') {
    const item = { EntityId, Preview: Preview as GuideSummary };
    return <GuideListItem bookmark item={item} index={index} language={language} />;
  }
  if (kind === 'MedWord') {
    // The id stands after the spread so that it wins over a `kqvId` inside the preview.
    const word = { ...(Preview as MedWord), kqvId: EntityId };
    return <MedWordListItem {...word} index={index} language={language} style={styles.word} />;
  }
  if (kind === 'Opportunity') {
    return (
      <View style={styles.opportunity}>
        <OpportunityItem item={Preview as OpportunitySummary} language={language} />
      </View>
    );
  }
  // Whatever has not returned above is treated as an article, so a kind without a branch of its
  // own would end here too.
  const article = Preview as FeedItem;
  if (isCompact) return <CustomArticleFeedCard data={article} language={language} />;
  return <ArticleCardView item={article} index={index} language={language} />;
}

/**
 * Kinds whose cards are set apart by a margin below. Compact articles go without it.
 */
const HAS_GAP: BookmarkKind[] = ['Article', 'MedWord'];

interface Props extends CardProps {
  /**
   * The handle lets the receiver close the row itself, which `useBookmarks` does before it sends
   * the request.
   */
  onRemove: (row: SwipeRowHandle, bookmark: Bookmark) => void;
}

/** A bookmark; it slides to the left to be deleted. */
export const BookmarkListCard = memo(function BookmarkListCard({ onRemove, ...card }: Props) {
  // `memo` compares the props shallowly, so a changed preview has to arrive in a new `bookmark`
  // object; one that is altered in place would not be drawn again.
  useTheme();
  const { kind, isCompact, bookmark, language } = card;
  // A word is named by `Word`, the other kinds by `Title` in the member's language. The empty
  // object stands in for a missing preview, which would otherwise throw here.
  const { Title, Word } = (bookmark.Preview ?? {}) as { Title?: unknown; Word?: string };
  return (
    <View style={HAS_GAP.includes(kind) && !isCompact && styles.gap}>
      <SwipeRow
        data={bookmark}
        name={Word ?? inEitherLanguage(Title, language)}
        swipeBtnText={strings('common.del')}
        onSwipeBtnPress={onRemove}
      >
        <View style={styles.card}>
          <Card {...card} />
        </View>
      </SwipeRow>
    </View>
  );
});

const styles = createStyles({
  card: { flex: 1 },
  gap: { marginBottom: '$grid' },
  opportunity: { paddingTop: 12, paddingHorizontal: 12, backgroundColor: '$backgroundColor' },
  word: { padding: 16 },
  removed: {
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    fontSize: 14,
    lineHeight: 20,
    color: '$grayDarkFont3',
  },
});
