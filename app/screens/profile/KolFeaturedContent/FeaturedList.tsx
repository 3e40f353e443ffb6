/*
 * Lists the featured articles, courses or guides of one expert out of the Redux store. A generic
 * list does the loading, refreshing and paging, while three thin wrappers tell it where the rows
 * are stored, which action requests them, and how a row is keyed and drawn. Rows do not come back
 * from the request directly: the list dispatches the action and draws whatever the selector then
 * finds under mId. Experts therefore have separate entries in the store.
 */
import type { ReactElement } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import CourseListItem from '../../../components/Course/CourseListItem';
import { FeedItemPlaceholder } from '../../../components/CustomPlaceholder/FeedItemPlaceholder';
import { ArticleCard } from '../../../components/FeedCard/ArticleCard';
import { GuideListItem } from '../../../components/Guide/GuideListItem';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { useLanguage } from '../../../context/useLanguage';
import { LONG_TAKE } from '../../../services/constants/lists';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import type { GuideSummary } from '../../../state/academy/guideSummary';
import { KOL } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import {
  type FeaturedQuery,
  getFeaturedArticles,
  getFeaturedCourses,
  getFeaturedGuides,
  likeArticle,
  unLikeArticle,
} from '../../../state/kol/actions';
import { emptyList, type PagedList } from '../../../state/pagedList';
import type { Action } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';

/**
 * Row ties the selector, the key and the renderer together, so a wrapper that mixes two kinds of
 * rows does not compile.
 */
interface Props<Row> {
  mId: string;
  /**
   * May find nothing for an expert who has no entry yet. It should return the stored object
   * itself, since useSelector compares by reference and a newly built one would cause a render
   * after each action.
   */
  listOf: (state: RootState) => PagedList<Row> | undefined;
  request: (query: FeaturedQuery) => Action;
  keyOf: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /** The rows are cards of their own. */
  hasCards?: boolean;
}

function FeaturedList<Row>({ mId, listOf, request, keyOf, renderRow, hasCards }: Props<Row>) {
  const dispatch = useDispatch();
  // emptyList stands in until there is an entry for mId, so rows and status can be read without
  // further checks.
  const { rows, status } = useSelector(listOf) ?? emptyList;
  // A skip of 0 asks for the list from its start. Reaching the end passes no skip, so where the
  // next page begins is left to the action and not worked out here.
  const load = (skip?: number) => void dispatch(request({ mId, skip, take: LONG_TAKE }));
  // Requests the start of the list even if the store already holds rows for this expert. Those
  // rows can be drawn in the meantime, as the selector above does not wait for the request.
  useBeforePaint(() => load(0));
  return (
    <CustomFlatList<Row>
      style={!hasCards && styles.plain}
      data={rows}
      status={status}
      keyExtractor={keyOf}
      skeleton={<FeedItemPlaceholder itemCount={3} animate="fade" />}
      onRefresh={() => load(0)}
      onEndReached={() => load()}
      renderItem={({ item, index }) => renderRow(item, index)}
    />
  );
}

/**
 * The one list here whose rows also change data: liking and unliking dispatch actions with the id
 * the card hands back. The signed-in user's id comes from the store and is not the expert's mId.
 */
export function FeaturedArticles({ mId }: { mId: string }) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const userId = useSelector(({ users }: RootState) => users.userId);
  return (
    <FeaturedList<FeedItem>
      hasCards
      mId={mId}
      listOf={({ kol }) => kol.articles[mId]}
      request={getFeaturedArticles}
      keyOf={({ FeedItemId }) => FeedItemId}
      renderRow={(item, index) => (
        <ArticleCard
          item={item}
          index={index}
          language={language}
          fetchType={KOL}
          userId={userId}
          like={(id) => dispatch(likeArticle(id))}
          unLike={(id) => dispatch(unLikeArticle(id))}
        />
      )}
    />
  );
}

export function FeaturedCourses({ mId }: { mId: string }) {
  const language = useLanguage();
  // The number of rows in the store at present, or undefined while there is no entry. Selecting
  // the number rather than the list means that this selector asks for a render just when the count
  // changes.
  const length = useSelector(({ kol }: RootState) => kol.courses[mId]?.rows.length);
  return (
    <FeaturedList<CourseSummary>
      mId={mId}
      listOf={({ kol }) => kol.courses[mId]}
      request={getFeaturedCourses}
      keyOf={({ kqvId }) => kqvId}
      renderRow={(item, index) => <CourseListItem item={item} index={index} len={length} language={language} />}
    />
  );
}

/**
 * Follows the same path as the courses, but its rows need no count, so nothing besides the
 * language is read here.
 */
export function FeaturedGuides({ mId }: { mId: string }) {
  const language = useLanguage();
  return (
    <FeaturedList<GuideSummary>
      mId={mId}
      listOf={({ kol }) => kol.guides[mId]}
      request={getFeaturedGuides}
      keyOf={({ kqvId }) => kqvId}
      renderRow={(item, index) => <GuideListItem item={item} index={index} language={language} />}
    />
  );
}

const styles = createStyles({ plain: { backgroundColor: '$backgroundThirdColor' } });
