/*
 * Lists chat sessions page by page, opens a room on a tap and deletes a chat by a swipe. The
 * sessions come in through props and are not copied: loading and deleting go out through
 * `getSessions` and `clearHistory`, and the list changes once the parent passes other sessions.
 * The scroll offset is kept in a ref, which the delayed refresh and the refresh after a
 * reconnection both ask before they load the first page again. The callbacks given to the rows are
 * memoized, so that a redraw of the list need not redraw each row.
 */
import { type ComponentProps, memo, type ReactElement, useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { EMPTY_TYPE, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { SessionQuery } from '../../state/chat/chatActions';
import { DefaultTake } from '../../state/chat/chatConstants';
import type { ChatSession } from '../../state/chat/chatRecords';
import type { CareChatSessionEntry } from '../../state/patientMessages/careChat';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useNewest } from '../../utils/useNewest';
import { useReconnected } from '../../utils/useReconnected';
import { ProfilePlaceholder } from '../CustomPlaceholder/ProfilePlaceholder';
import { Empty } from '../Empty/Empty';
import { CustomFlatList } from '../List/CustomFlatList';
import { StaticSearchInput } from '../Search/StaticSearchInput';
import { SwipeRow } from '../SwipeComponent/SwipeRow';
import type { SwipeRowHandle } from '../SwipeComponent/SwipeableRow';
import { ChatRow } from './ChatRow';
import { namesIn, roomTitle } from './sessionNames';

interface Props {
  sessions: readonly ChatSession[];
  status: ListPageStatus;
  /** Where the next page begins. */
  sessionSkip: number;
  currentUserId?: string | null;
  /**
   * Asked for the first page with a `skip` of 0, and for later pages with `sessionSkip`.
   */
  getSessions: (page: SessionQuery) => void;
  clearHistory: (sessionId: string, unread?: number) => Promise<void>;
  /** The room that a row opens. */
  routeKey: 'chatRoom' | 'patientChatRoom';
  testID: string;
  /** Chats between the doctor and patients. */
  isPatient?: boolean;
  showSearchInput?: boolean;
  ListEmptyComponent?: ReactElement;
  /** How long to wait before chats that are held already are loaded again, in milliseconds. */
  refreshDelay: number;
  /** The screen is being left: its rows no longer slide aside. */
  willClose?: boolean;
}

/**
 * In points. When the list is scrolled further than this, it is not loaded again, since its rows would move before the
 * member's eyes.
 */
const TOP = 100;

/**
 * The key is the session's id and not its index, so a row keeps its state when a newly active chat
 * moves the others down.
 */
const keyOf = ({ SessionId }: ChatSession) => SessionId;

/**
 * `ChatRow` is generic, so it is fixed to `ChatSession` before its props are taken. `isFixed` and
 * `remove` are for the swipe row alone and are split off before the rest goes to `ChatRow`.
 */
interface EntryProps extends ComponentProps<typeof ChatRow<ChatSession>> {
  isFixed?: boolean;
  remove: (row: SwipeRowHandle, session: ChatSession) => void;
}

/** A chat that slides aside to be deleted. */
const Entry = memo(({ isFixed, remove, ...chat }: EntryProps) => (
  <SwipeRow
    data={chat.message}
    name={namesIn(chat.message, chat.currentUserId, chat.language)}
    swipeBtnText={strings('common.del')}
    disableLeftSwipe={isFixed}
    onSwipeBtnPress={remove}
  >
    <ChatRow {...chat} />
  </SwipeRow>
));

/** The member's chats of one kind, the latest active first. */
export function SessionList({
  sessions,
  status,
  sessionSkip,
  currentUserId,
  getSessions,
  clearHistory,
  routeKey,
  testID,
  isPatient,
  showSearchInput = true,
  ListEmptyComponent,
  refreshDelay,
  willClose,
}: Props) {
  useTheme();
  const language = useLanguage();
  // Both slices hold an `unsent` list. The one that belongs to this kind of chat is read, so a
  // failed patient message does not mark a chat between members.
  const unsent = useSelector((state: RootState) => state[isPatient ? 'patientMessages' : 'messages'].unsent);
  // A ref and not a state: scrolling changes it constantly, and nothing drawn depends on it.
  const place = useRef(0);
  // The effect below keeps the functions of the first render, so the request is reached through
  // `current` and not by holding on to `getSessions` directly.
  const load = useNewest((skip: number) => getSessions({ take: DefaultTake, skip }));
  const refresh = () => load.current(0);
  // Continues from the `sessionSkip` of this render. With 40 it asks for `DefaultTake` sessions
  // after the first 40.
  const more = () => load.current(sessionSkip);

  useEffect(() => {
    // With nothing to show there is no reason to wait, so the first page is requested at once.
    // Sessions that are held already are shown first and refreshed after `refreshDelay`.
    if (!sessions.length) {
      refresh();
      return;
    }
    // The offset is read when the timer fires, not when it is set, so scrolling during the delay
    // counts. At an offset of 40 the list is loaded again, at 100 or 250 it is left alone.
    const timer = setTimeout(() => place.current < TOP && refresh(), refreshDelay);
    // Leaving before the delay is over cancels the refresh. The branch for an empty list has no
    // timer and so nothing to clear.
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-deps -- once, by what is held when the list opens
  }, []);
  // Sessions may have changed while the connection was gone. The same limit applies as for the
  // delayed refresh, but there is no wait.
  useReconnected(() => {
    if (place.current < TOP) refresh();
  });

  const open = useCallback(
    (session: ChatSession) => {
      // Only care chat entries carry a `sessionType`. The cast merely allows the read, so the
      // value can be undefined and is tested before an event name is built from it: `Text` would
      // give `tap_chat_patient_text`.
      const { sessionType } = session as CareChatSessionEntry;
      if (isPatient && sessionType) analytics.onEvent(`tap_chat_patient_${sessionType.toLowerCase()}`);
      const title = roomTitle(session, currentUserId, language);
      // The room gets the id and a finished title, not the session record. The title is worked out
      // at the tap, in the language of that moment.
      openScene(routeKey, { data: session.SessionId, title, isSession: true });
    },
    [currentUserId, language, isPatient, routeKey],
  );
  const remove = useCallback(
    (row: SwipeRowHandle, { SessionId, NewMessageCounts }: ChatSession) => {
      // The row slides back before the deletion starts, so it is not left open while the request
      // runs. Nothing is taken out of the list here: the row goes when `sessions` arrives without
      // it.
      row.closeRow();
      void clearHistory(SessionId, NewMessageCounts);
    },
    [clearHistory],
  );
  // A change of `unsent` makes a new function and the list asks for its rows again, but `Entry` is
  // memoized, so a row whose own props are unchanged is not redrawn. Only entries with a `failure`
  // count: a message that is still on its way gives the row no mark.
  const renderItem = useCallback(
    ({ item, index }: { item: ChatSession; index: number }) => (
      <Entry
        message={item}
        currentUserId={currentUserId}
        language={language}
        isPatient={isPatient}
        onPress={open}
        testID={testID}
        index={index}
        isFixed={willClose}
        unsent={unsent.find(({ SessionId, failure }) => failure && SessionId === item.SessionId)}
        remove={remove}
      />
    ),
    [currentUserId, language, isPatient, open, remove, testID, unsent, willClose],
  );

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render. The effect above therefore also runs without a user id.
  if (!currentUserId) return <Empty type={EMPTY_TYPE.PageError} onPress={refresh} />;
  return (
    <View style={styles.list}>
      {showSearchInput && (
        <StaticSearchInput
          testID="search_chat"
          placeholder={strings('common.search')}
          customerStyle={{ searchBarContainer: styles.search }}
          onPress={() => openScene('chatSearch', { isPatient, routeKey })}
        />
      )}
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={sessions}
        keyExtractor={keyOf}
        renderItem={renderItem}
        status={status}
        onScroll={({ nativeEvent }) => {
          place.current = nativeEvent.contentOffset.y;
        }}
        onEndReached={more}
        onRefresh={refresh}
        noContentTitle={strings('chat.no_chat_title')}
        ListEmptyComponent={ListEmptyComponent}
      />
    </View>
  );
}

const styles = createStyles({
  list: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  search: {
    height: 36,
    marginHorizontal: 15,
    marginVertical: 8,
    borderBottomWidth: 0,
    borderRadius: 18,
    backgroundColor: '$backgroundColor',
  },
});
