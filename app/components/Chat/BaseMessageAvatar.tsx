/*
 * Lays out a message as a row with the author's picture on one side and the given bubble or card
 * on the other, under its day line. The previous message decides whether the picture is repeated:
 * a run by one author within a day shows it once. The row is mirrored for messages on the right.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { BubblePosition } from '../../state/chat/chatConstants';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import { createStyles } from '../../theme/styleSheet';
import { authorName } from './sessionNames';
import { ChatAvatar } from './ChatAvatar';
import { ChatDay } from './ChatDay';
import type { CardProps } from './rowProps';

/**
 * False without a previous author, so two messages that both lack a user do not count as a run.
 * Messages at 23:59 and 00:01 by one author are on different days, so the second shows the picture
 * again.
 */
const goesOn = (current: ChatMessageRecord, previous?: ChatMessageRecord) =>
  Boolean(previous?.user) &&
  previous?.user?._id === current.user?._id &&
  dayjs(previous?.createdAt).isSame(dayjs(current.createdAt), 'day');

interface Props extends CardProps {
  /** The bubble or card. */
  children: ReactNode;
}

/** The frame of every message: its day line, its author's picture and, beside that, the bubble. */
export function BaseMessageAvatar({
  children,
  showUserAvatar = true,
  showAvatarForEveryMessage,
  containerStyle,
  ...row
}: Props) {
  const { currentMessage, previousMessage, position } = row;
  const isFirst = showAvatarForEveryMessage || !goesOn(currentMessage, previousMessage);
  // Needed with and without the picture, since a message further down a run still carries the name
  // as hidden text.
  const name = authorName(currentMessage, row);
  return (
    <View>
      <ChatDay currentMessage={currentMessage} previousMessage={previousMessage} language={row.language} />
      <View style={[styles.row, position === BubblePosition.right && styles.ownRow, containerStyle]}>
        {showUserAvatar && (
          <View style={styles.avatar}>
            {isFirst ? (
              <ChatAvatar {...row} name={name} />
            ) : (
              // Whose message it is can be seen, but not heard.
              <Text style={styles.unseen}>{name}</Text>
            )}
          </View>
        )}
        <View
          style={[
            styles.content,
            position === BubblePosition.right && styles.ownContent,
            !showUserAvatar && styles.stretched,
          ]}
        >
          {children}
        </View>
      </View>
    </View>
  );
}

/**
 * The avatar column keeps its width of 40 without a picture, so the bubbles of a run stay aligned.
 * The unseen name is tiny and transparent but still rendered, so screen readers can find it.
 */
const styles = createStyles({
  row: { flexDirection: 'row', marginHorizontal: 16, gap: 12 },
  ownRow: { flexDirection: 'row-reverse' },
  avatar: { width: 40 },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent', userSelect: 'none' },
  content: { flex: 1, alignItems: 'flex-start' },
  ownContent: { alignItems: 'flex-end' },
  stretched: { alignItems: 'stretch' },
});
