/*
 * Loads the comments of one item into the Redux store and shows them from there as a list that
 * grows at its end. Requests, translations and deletions are dispatched with the item's id, and
 * the rows change once the store does. The callbacks of the owner are read at the moment of use,
 * which keeps the row actions stable. The header given by the owner scrolls as part of the list.
 */
import { type ReactElement, type Ref, useCallback, useEffect, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { APP_REPORT_TYPE } from '../../services/constants/content';
import { LIST_PAGE_STATUS, DEFAULT_TAKE } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { checkOriginal, commentTranslate, deleteComment, getComments } from '../../state/feeds/actions';
import { type FeedComment, nextCommentSkip } from '../../state/feeds/feedComment';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { renderCount } from '../../utils/counts';
import { useNewest } from '../../utils/useNewest';
import { CustomFlatList } from '../List/CustomFlatList';
import type { ListHandle, ListProps } from '../List/listProps';
import { type CommentActions, CommentItem } from './CommentItem';

interface Props extends Pick<ListProps<FeedComment>, 'onScroll' | 'onContentSizeChange' | 'onTouchStart'> {
  /** The item whose comments these are. */
  data: { FeedItemId: string };
  onPressComment?: (comment: FeedComment) => void;
  /** Called just before a comment is deleted. */
  setCanUpComment?: () => void;
  /** What stands above the comments and scrolls with them. */
  header?: ReactElement;
  refreshing?: boolean;
  /** In place of loading the comments anew. */
  onRefresh?: () => void;
  /**
   * Reaches CustomFlatList with the rest of the props, like the scroll and touch handlers.
   */
  getInstance?: Ref<ListHandle>;
}

/**
 * One shared array, so that a list without comments gets the same `data` at each render and
 * `useMemo` does not run again.
 */
const NO_COMMENTS: FeedComment[] = [];
const idOf = ({ kqvId }: FeedComment) => kqvId;

/** The comments of an item, page by page, below whatever the screen shows above them. */
export function CommentList({
  data: item,
  onPressComment,
  setCanUpComment,
  header,
  refreshing,
  onRefresh,
  ...list
}: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const fId = item.FeedItemId;
  const memberId = useSelector(({ users }: RootState) => users.memberId);
  // Undefined until the store holds something for this item. The defaults below then stand for an
  // empty list that is loading.
  const held = useSelector(({ feeds }: RootState) => feeds.comments[fId]);
  const { data = NO_COMMENTS, status = LIST_PAGE_STATUS.LOADING } = held ?? {};
  // A comment marked as `deleting` disappears at once, though the store still holds it.
  const comments = useMemo(() => data.filter(({ deleting }) => !deleting), [data]);
  // The stored total still counts the comments that are hidden. With a total of 12, and 10 loaded
  // of which 1 is being deleted, the title says 12 - (10 - 9) = 11.
  const total = (held?.total ?? 0) - (data.length - comments.length);

  const load = (skip: number) => dispatch(getComments({ fId, take: DEFAULT_TAKE, skip }));
  // Fetches the first page on mounting and whenever the item changes. `load` is a new function at
  // each render, so using it here as a dependency would fetch again every time.
  useEffect(() => {
    dispatch(getComments({ fId, take: DEFAULT_TAKE, skip: 0 }));
  }, [dispatch, fId]);

  // Read through `owner.current` inside the actions. The owner may pass new functions at each
  // render without changing `actions`.
  const owner = useNewest({ onPressComment, setCanUpComment });
  // Must keep its identity between renders, because each action becomes a prop of the memoized
  // CommentItem.
  const actions = useMemo<CommentActions>(
    () => ({
      translateAction: (CommentId, LangCode) => dispatch(commentTranslate({ CommentId, LangCode, fId })),
      // `status` is true to show the translation and false to return to the comment's own text.
      checkOriginal: (CommentId, status) => dispatch(checkOriginal({ CommentId, status, fId })),
      deleteComment({ kqvId }) {
        owner.current.setCanUpComment?.();
        dispatch(deleteComment(kqvId, fId));
      },
      onReport: ({ kqvId }) => openScene('report', { EntityId: kqvId, reportType: APP_REPORT_TYPE.COMMENT }),
      onPressComment: (comment) => owner.current.onPressComment?.(comment),
      // The institution goes first, as in the name that CommentItem shows. With neither id nothing
      // opens.
      onPressPrecommentator({ InstitutionId, MemberId }) {
        if (InstitutionId) openScene('groupDetail', { gId: InstitutionId });
        else if (MemberId) openScene('friendDetail', { id: MemberId });
      },
    }),
    [dispatch, fId, owner],
  );
  // Renewed when the language or the member changes, since every row depends on both. The `item`
  // in here is a comment and hides the outer `item`, whose comments these are.
  const renderItem = useCallback(
    ({ item }: { item: FeedComment }) => (
      <CommentItem {...actions} commentData={item} language={language} isSelf={item.MemberId === memberId} />
    ),
    [actions, language, memberId],
  );

  // Rows, title and footer all hang on this one flag, so no title stands above an empty list. The
  // owner's header does not depend on it.
  const isShown = comments.length > 0 && total > 0;
  // The props after the spread win over those of the owner. Pulling down runs the owner's
  // `onRefresh` if there is one, and otherwise loads again from 0.
  return (
    <CustomFlatList
      {...list}
      data={isShown ? comments : NO_COMMENTS}
      keyExtractor={idOf}
      renderItem={renderItem}
      status={status}
      onEndReached={() => load(nextCommentSkip(comments))}
      refreshing={refreshing}
      hideFooter={!isShown}
      // One row is enough at first, since the content above the comments fills the screen.
      initialNumToRender={1}
      scrollEventThrottle={100}
      // The owner closes its input when the member scrolls. In browsers the list would also close it when it scrolls by
      // itself.
      keyboardDismissMode="none"
      showsVerticalScrollIndicator={false}
      onRefresh={onRefresh ?? (() => load(0))}
      ListHeaderComponent={
        <View>
          {header}
          {isShown && (
            <Text accessibilityRole="header" style={styles.title}>
              {`${strings('common.comment')} ${renderCount(total)}`}
            </Text>
          )}
        </View>
      }
      skeleton={<View />}
      ListEmptyComponent={<View />}
    />
  );
}

const styles = createStyles({
  title: {
    borderTopWidth: '$grid',
    borderTopColor: '$backgroundColor',
    paddingTop: 16,
    paddingHorizontal: 16,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    color: '$fontColor2',
    backgroundColor: '$backgroundThirdColor',
  },
});
