import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, Platform } from 'react-native';
import { ChatMessage } from '../../../components/Chat/ChatMessage';
import type { RoomOfRows } from '../../../components/Chat/rowProps';
import { authorName } from '../../../components/Chat/sessionNames';
import { useGuardedRows } from '../../../components/List/RowBoundary';
import { footerStyle, keepRowPlaces } from '../../../components/List/rowPlaces';
import { useNearEnd } from '../../../components/List/useNearEnd';
import { useOwnRows } from '../../../components/List/useOwnRows';
import { Announcement } from '../../../platform/Announcement';
import { BubblePosition } from '../../../state/chat/chatConstants';
import type { ChatMessageRecord } from '../../../state/chat/chatRecords';
import { strings } from '../../../services/translations';
import { MessageType } from '../../../state/messages/messageTypes';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getMsg } from '../../../utils/messagePreview';

/** How close to the oldest message earlier ones are requested, in heights of the list. */
const NEAR = 1;

/** The pause after a request that brought no earlier messages, in milliseconds. */
const PAUSE = 1000;

/** A member who reads further up keeps that place when a message arrives. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

interface Props {
  /** The newest first. */
  messages: ChatMessageRecord[];
  room: RoomOfRows;
  isLoading: boolean;
  hasEarlier: boolean;
  loadEarlier: () => void;
}

/** What a screen reader says of a message: of what the system tells, the card's own text. */
function spoken(message: ChatMessageRecord, room: RoomOfRows) {
  const { MessageType: kind } = message;
  if (kind === MessageType.PrescriptionPassVerify) return strings('prescription.approved');
  if (kind === MessageType.PrescriptionFailVerify) return strings('prescription.reject1');
  const text = getMsg({ ...message, text: inEitherLanguage(message.text, room.language) });
  return [authorName(message, room), text].filter(Boolean).join(': ');
}

/** A message that was being sent keeps its row once the server has it. */
const keyOf = ({ preViewId, _id }: ChatMessageRecord) => preViewId ?? _id;

/** The messages of a room, from the bottom up. */
export function MessageList({ messages, room, isLoading, hasEarlier, loadEarlier }: Props) {
  const list = useRef<FlatList<ChatMessageRecord>>(null);
  const showNewest = useCallback((view: FlatList<ChatMessageRecord> | null) => {
    list.current = view;
    if (view && Platform.OS === 'web') keepRowPlaces(view);
  }, []);
  const [newest] = messages;
  const [openedAt] = useState(newest?.createdAt ?? 0);
  // Messages that are still being sent stand before those that arrive meanwhile.
  const arrived = messages.find(({ preView }) => !preView);
  const isNews = arrived && (arrived.createdAt ?? 0) > openedAt && arrived.user?._id !== room.user._id;
  const written = newest?.preView && newest._id;
  // A message that is sent again is no further row, so `useOwnRows` does not notice it.
  useEffect(() => {
    if (written) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [written]);
  const isOwnNews = ({ user, createdAt = 0 }: ChatMessageRecord) =>
    user?._id === room.user._id && createdAt >= openedAt;
  useOwnRows(list, messages.filter(isOwnNews).length);

  const asked = useRef({ held: 0, at: 0 });
  const loadWhenNear = () => {
    if (!hasEarlier || isLoading || !isNearEnd()) return;
    const { held, at } = asked.current;
    const now = performance.now();
    if (held === messages.length && now - at < PAUSE) return;
    asked.current = { held: messages.length, at: now };
    loadEarlier();
  };
  const { isNearEnd, listeners } = useNearEnd(
    { onScroll: loadWhenNear, onLayout: loadWhenNear, onContentSizeChange: loadWhenNear },
    NEAR,
  );

  const renderRow = useGuardedRows(({ item, index }: { item: ChatMessageRecord; index: number }) => (
    <ChatMessage
      {...room}
      currentMessage={item}
      previousMessage={messages[index + 1]}
      position={item.user?._id === room.user._id ? BubblePosition.right : BubblePosition.left}
    />
  ));
  return (
    <>
      <Announcement id={arrived?._id ?? ''} text={isNews ? spoken(arrived, room) : ''} />
      <FlatList
        ref={showNewest}
        testID="chat_messages"
        inverted
        data={messages}
        keyExtractor={keyOf}
        renderItem={renderRow}
        initialNumToRender={15}
        maxToRenderPerBatch={10}
        windowSize={5}
        scrollEventThrottle={100}
        maintainVisibleContentPosition={KEEP_PLACE}
        // In browsers every scroll counts as a drag, even the automatic one to a message just sent.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        /**
         * The spinner keeps its space while nothing loads: each change of the list's length would request the next
         * page.
         */
        ListFooterComponent={
          hasEarlier ? (
            <ActivityIndicator animating={isLoading} color={ThemeColors.theme} style={styles.spinner} />
          ) : null
        }
        ListFooterComponentStyle={footerStyle}
        {...listeners}
      />
    </>
  );
}

const styles = createStyles({
  // The list is inverted, so `flex-end` puts a few messages at the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 10 },
  spinner: { marginVertical: 12 },
});
