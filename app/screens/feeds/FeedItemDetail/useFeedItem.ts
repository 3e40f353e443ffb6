import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { BookmarkRequest } from './FeedBookmark';
import { useOpenedFrom } from '../../../navigations/useOpenedFrom';
import { api } from '../../../services/api';
import { isDecided, type RequestError } from '../../../services/api/http';
import { loadTogether } from '../../../services/api/operations';
import { BOOKMARK_SERVICE_TYPE } from '../../../state/academy/contentTypes';
import { updateNewStatus } from '../../../state/customAcademy/actions';
import { DELETE_FEED, FEED_GONE, syncFeed, syncFeedView, translate } from '../../../state/feeds/actions';
import { ActivitiesType, FeedEntityType } from '../../../state/feeds/feedEnums';
import { DEFAULT_TAKE } from '../../../services/constants/lists';
import type { FeedItem, Liker } from '../../../state/feeds/feedItem';
import { action } from '../../../state/requests';
import { followRecords } from '../../../state/followedRecords';
import type { BookmarkRemoval, NewBookmark } from '../../../services/api/endpoints/feeds';
import { bookmarkChanges } from '../../../utils/bookmarkChanges';
import { showError } from '../../../utils/rootToast';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useIsOpen } from '../../../utils/useIsOpen';
import { useNewest } from '../../../utils/useNewest';
import { useReconnected } from '../../../utils/useReconnected';
import type { DetailParams } from './detailParams';
import { useAuthorFollow } from './useAuthorFollow';

export const isRepostWithNote = ({ ActivityType, ActivityNote }: Partial<FeedItem>) =>
  ActivityType === ActivitiesType.Share && Boolean(ActivityNote);

/** The item as the list knows it. An article is shown as itself, whoever shared it into the feed. */
const startOf = ({ row, FeedItemId }: DetailParams): FeedItem =>
  row?.EntityType === FeedEntityType.Article && !isRepostWithNote(row)
    ? { ...row, ActivityType: undefined }
    : (row ?? { FeedItemId });

/** The item of the detail with all that is read for it, and what can be done to it there. */
export function useFeedItem(params: DetailParams, language: string) {
  const { FeedItemId, source, actionHandler, updateCount, scrollToTranslate } = params;
  const dispatch = useDispatch();
  const openedFrom = useOpenedFrom();
  const [item, setItem] = useState(() => startOf(params));
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed' | 'removed'>('loading');
  const [isRefreshing, setRefreshing] = useState(false);
  const [likers, setLikers] = useState<readonly Liker[]>([]);
  const [noteTranslation, setNoteTranslation] = useState<Record<string, string>>();
  const { readFollow, ...follow } = useAuthorFollow(item);
  const isOpen = useIsOpen();

  const change = (changes: Partial<FeedItem>) => setItem((held) => ({ ...held, ...changes }));

  useEffect(
    () =>
      bookmarkChanges.follow(({ EntityId, BookmarkId, forPatients }) => {
        if (EntityId === FeedItemId) change(forPatients ? { PatientResourceBookmarkId: BookmarkId } : { BookmarkId });
      }),
    [FeedItemId],
  );

  const loadLikers = async () => {
    const fId = params.item?.FeedItemId ?? FeedItemId;
    try {
      const list = await api.getLikes({ fId, skip: 0, take: DEFAULT_TAKE });
      if (isOpen.current) setLikers(list);
    } catch (error) {
      if (isOpen.current) showError(error);
    }
  };

  const translateNote = async (ShareId: string | undefined, LangCode: string) => {
    if (!ShareId) return;
    try {
      const reply = await api.shareTranslate({ ShareId, LangCode });
      if (isOpen.current) setNoteTranslation(reply.NoteTranslate);
    } catch (error) {
      showError(error);
    }
  };

  const load = async () => {
    // This request counts as a view. What the member can change comes with the second request.
    const view = api.getFeedItemDetail({ fId: FeedItemId, prevScene: openedFrom ?? false, source });
    const [detail, info] = await loadTogether(() =>
      Promise.all([view, api.getFeedItemDetailInfo({ fId: FeedItemId })]),
    );
    return { ...detail, ...info };
  };
  /** `following` is the question about the author, where the row has named one already. */
  const show = async (read: FeedItem, following?: Promise<void>) => {
    if (!isOpen.current) return;
    const { NewsFeedViewCount } = read;
    dispatch(updateNewStatus(FeedItemId));
    dispatch(syncFeed(read));
    if (scrollToTranslate) {
      if (isRepostWithNote(read)) void translateNote(read.ActivityId, language);
      else dispatch(translate({ FeedItemId, LangCode: language }));
    }
    dispatch(syncFeedView(FeedItemId, NewsFeedViewCount));
    actionHandler?.({ NewsFeedViewCount, FeedItemId });
    if (NewsFeedViewCount !== undefined) updateCount?.(NewsFeedViewCount, FeedItemId);
    setItem(read);
    await (following ?? readFollow(read));
    setStatus('shown');
  };
  // Loaded again after an own like, which adds the member to the likers.
  useBeforePaint(() => {
    if (status === 'shown') void loadLikers();
  }, `${status} ${item.ILiked}`);

  /** Only a refusal means that the item is gone. Otherwise what is shown stays. */
  const fail = (error: RequestError) => {
    if (isDecided(error)) {
      setStatus('removed');
      // An own item is no longer counted, either. It was deleted on another phone, or here without a response.
      dispatch(action(item.CanDelete ? DELETE_FEED.SUCCESS : FEED_GONE, { feedItemId: FeedItemId }));
    } else if (isOpen.current) {
      setStatus((held) => (held === 'shown' ? held : 'failed'));
      showError(error);
    }
  };

  const newest = useNewest({ item, load, show, fail, readFollow });
  useEffect(
    () =>
      followRecords<FeedItem>('FeedItem', (mirror) => {
        const { item: shown } = newest.current;
        /**
         * The author was blocked on a page above. An own item is missing only after its deletion, which closes this
         * page.
         */
        if (!shown.CanDelete && !mirror([shown]).length) setStatus('removed');
        setItem((held) => mirror([held])[0] ?? held);
      }),
    [newest],
  );
  const opening = useRef(0);
  const open = useCallback(() => {
    const own = ++opening.current;
    const { item: row, readFollow: ask } = newest.current;
    const following = row.Creator && ask(row);
    newest.current
      .load()
      .then((read) => newest.current.show(read, following))
      // What hung when the connection broke fails long after another one has brought the item.
      .catch((error) => own === opening.current && newest.current.fail(error));
  }, [newest]);
  const retry = () => {
    setStatus('loading');
    open();
  };
  useReconnected(() => {
    if (status === 'loading' || status === 'failed') retry();
  });
  useEffect(open, [open]);

  const refresh = async () => {
    if (status === 'failed') return retry();
    setRefreshing(true);
    void loadLikers();
    try {
      const info = await api.getFeedItemDetailInfo({ fId: FeedItemId, refreshFeedDetail: true });
      change(info);
      dispatch(syncFeed({ ...info, FeedItemId }));
      await readFollow(item);
    } catch (error) {
      fail(error as RequestError);
    }
    setRefreshing(false);
  };

  const sendBookmark = async ({ params: sent, apiType, bookmarkId, isFromPatientEdu }: BookmarkRequest) => {
    // Until the item is read nobody knows whether it is bookmarked.
    if (!sent || !apiType || status !== 'shown') return;
    try {
      const reply =
        apiType === BOOKMARK_SERVICE_TYPE.AddBookMark
          ? await api.addBookmark(sent as NewBookmark)
          : await api.unbookmark(sent as BookmarkRemoval);
      const id = (!bookmarkId && reply?.kqvId) || '';
      bookmarkChanges.tell({ EntityId: FeedItemId, BookmarkId: id, forPatients: isFromPatientEdu });
    } catch (error) {
      showError(error);
    }
  };

  return {
    ...follow,
    item,
    status,
    /** The row of a repost does not tell how often the original was seen and liked. */
    hasCounts: status === 'shown' || item.LikeCount !== undefined,
    likers,
    retry,
    refresh,
    isRefreshing,
    sendBookmark,
    noteTranslation,
    translateNote: (_id: string, LangCode: string) => void translateNote(item.ActivityId, LangCode),
  };
}
