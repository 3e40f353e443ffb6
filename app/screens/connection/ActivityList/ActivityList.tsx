/*
 * Shows a member's posts, comments and likes in three tabs. Posts and likes are read from the
 * store by components that storedTab makes, while the comments are paged inside CommentsTab. The
 * store has just one set of posts and likes, so two open screens of different members overwrite
 * each other's rows. shownScreen, shared by the screens of this module, notes whose rows are
 * there, and round gives these two tabs new keys when a screen comes back to find another's.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { rowsOf, usePages } from '../../../components/List/usePages';
import { type TabPageProps, TabViewNavbar } from '../../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useReturn } from '../../../navigations/useReturn';
import { ifIphoneX } from '../../../platform/screen';
import { api } from '../../../services/api';
import type { ListPageStatus } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getUserCreatedNewsFeeds, getUserLikeActivity } from '../../../state/feeds/actions';
import { USER_FEED_TYPE, type UserFeedType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import type { FeedsState } from '../../../state/feeds/feedsState';
import type { MemberComment } from '../../../state/feeds/feedComment';
import { useFollowedRecords } from '../../../state/followedRecords';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { ActivityTabList } from './ActivityTabList';

export interface ActivityListParams {
  memberId: string;
  userId?: string;
}

type TabProps = TabPageProps<ActivityListParams>;

const PAGE = 20;

/** A tab whose rows the store keeps, so that what is done to them elsewhere shows here. */
function storedTab(
  kind: UserFeedType,
  ask: typeof getUserCreatedNewsFeeds,
  read: (feeds: FeedsState) => { data: FeedItem[]; status: ListPageStatus },
) {
  // Made at module level, once per kind. Making a component during render would give a new type
  // each time, and React would throw its state away.
  return function StoredTab({ data: { memberId } }: TabProps) {
    const dispatch = useDispatch();
    const language = useLanguage();
    // read builds a new object on each call, so without shallowEqual every store update would
    // redraw the tab.
    const list = useSelector(({ feeds }: RootState) => read(feeds), shallowEqual);
    // Taken from the store, not from the tab's data, which may carry another userId; null becomes
    // undefined.
    const userId = useSelector(({ users }: RootState) => users.userId) ?? undefined;
    const toPage = (skip: number, more?: { initial?: boolean; isNews?: boolean }) =>
      ask({ skip, take: PAGE, mId: memberId, userId, ...more });
    // The rows already held are the offset: with 20 loaded the next call is skip 20, take 20, and
    // 0 starts over.
    const load = (skip: number) => dispatch(toPage(skip));
    // Before the screen is painted: the store may still hold the rows of another member.
    useBeforePaint(() => void dispatch(toPage(0, { initial: true })));
    // The member may have liked something above, or passed it on.
    useReturn(() => void dispatch(toPage(0, { isNews: true })));
    return (
      <ActivityTabList
        {...list}
        kind={kind}
        memberId={memberId}
        userId={userId}
        language={language}
        onEndReached={() => load(list.data.length)}
        onRefresh={() => load(0)}
      />
    );
  };
}

const PostsTab = storedTab(USER_FEED_TYPE.POST, getUserCreatedNewsFeeds, (feeds) => ({
  data: feeds.userCreatedFeeds,
  status: feeds.createdFeedsStatus,
}));
const LikesTab = storedTab(USER_FEED_TYPE.LIKE, getUserLikeActivity, (feeds) => ({
  data: feeds.userLikeActivity,
  status: feeds.likeActivityStatus,
}));

function CommentsTab({ data: { memberId, userId } }: TabProps) {
  const language = useLanguage();
  // The default covers the time before rows exist, as ActivityTabList and rows.length need an
  // array.
  const { rows = [], status, pages } = usePages<MemberComment>({ pageSize: PAGE, keepsRows: true });
  const start = () =>
    pages.start(async (_page, skip) => rowsOf(await api.getUserComments({ skip, take: PAGE, userId }), 'Comments'));
  useBeforePaint(start);
  useReturn(() => void pages.renew(({ CommentId }) => CommentId));
  useFollowedRecords(pages, rows.length ? 'Comment' : undefined);
  return (
    <ActivityTabList
      data={rows}
      kind={USER_FEED_TYPE.COMMENT}
      memberId={memberId}
      language={language}
      status={status}
      onEndReached={pages.more}
      onRefresh={start}
    />
  );
}

/** The screen whose member's posts and likes the store holds. */
let shownScreen: object | undefined;

/** What a member wrote, commented on and liked. */
export default function ActivityList({ memberId, userId }: ActivityListParams) {
  useTheme();
  const language = useLanguage();
  // An empty object serves as this screen's identity: useRef keeps the first one, and no two
  // screens share it.
  const screen = useRef({});
  const [round, setRound] = useState(0);
  useEffect(() => {
    shownScreen = screen.current;
  }, []);
  useReturn(() => {
    // Member A's screen opens B's, and shownScreen becomes B's object. Back on A it differs, so
    // round goes from 0 to 1 and the key from `posts 0` to `posts 1`. The comments key stays,
    // since those rows belong to the tab itself.
    if (shownScreen !== screen.current) setRound(round + 1);
    // Comes after the comparison, which would otherwise never find a difference.
    shownScreen = screen.current;
  });

  const types = useMemo(() => {
    const data = { memberId, userId };
    return [
      { key: `posts ${round}`, title: strings('profile.post'), component: PostsTab, data },
      { key: 'comments', title: strings('common.comment'), component: CommentsTab, data },
      { key: `likes ${round}`, title: strings('common.like'), component: LikesTab, data },
    ];
    // oxlint-disable-next-line react/exhaustive-deps -- the titles are in the shown language
  }, [memberId, userId, round, language]);
  return (
    <View style={styles.screen}>
      <TabViewNavbar types={types} language={language} />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, paddingBottom: ifIphoneX(34, 0), backgroundColor: '$backgroundColor' },
});
