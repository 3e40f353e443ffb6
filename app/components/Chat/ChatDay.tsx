/*
 * Draws a date line above a message unless the message before it falls on the same calendar day.
 */
import dayjs from 'dayjs';
import { Text } from 'react-native';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import { createStyles } from '../../theme/styleSheet';
import { timeAgo } from '../../utils/dates';

interface Props {
  currentMessage: ChatMessageRecord;
  previousMessage?: ChatMessageRecord;
  language: string;
}

/** Stands above the first message of each day. */
export function ChatDay({ currentMessage: { createdAt }, previousMessage, language }: Props) {
  // Days are compared, not hours passed: 23:59 followed by 00:01 gets a line, 00:01 followed by
  // 23:59 of that day does not.
  if (!createdAt || (previousMessage && dayjs(previousMessage.createdAt).isSame(createdAt, 'day'))) return null;
  return <Text style={styles.day}>{timeAgo(createdAt, language)}</Text>;
}

const styles = createStyles({
  day: { marginTop: 5, marginBottom: 10, textAlign: 'center', fontSize: 12, lineHeight: 16, color: '$commonDarkFont3' },
});
