import { Platform } from 'react-native';
import { serverTime } from '../../services/api/http';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import type { MessageRowProps } from './rowProps';

const REVOKE_TIME = 120_000;

type Row = Pick<MessageRowProps, 'currentMessage' | 'user' | 'isCareChat'>;

/** Whether the doctor can take back what a patient has just got. */
export function canRevoke({ currentMessage, user, isCareChat }: Row) {
  const { _id, preViewId, SessionId, Status, createdAt = 0 } = currentMessage;
  // A message that still goes by the phone's own id has not reached the server.
  const isThere = SessionId && _id !== preViewId && !Status;
  return isCareChat && isThere && currentMessage.user?._id === user._id && serverTime() - createdAt <= REVOKE_TIME;
}

/**
 * Whether the member can give up an own message: it has failed, or its file is still being stored. That can take
 * minutes, and holds up the messages written after it.
 */
export const canGiveUp = ({ failure, preView, stored, imagePath, voice }: ChatMessageRecord) =>
  Boolean(failure || (preView && !stored && (imagePath || voice)));

type KeyPress = Pick<KeyboardEvent, 'key' | 'shiftKey' | 'target' | 'currentTarget' | 'preventDefault'>;

/**
 * Opens the menu of a message that has one: by a long press, and in browsers also by the menu key. Enter opens it, too,
 * where that key does nothing else.
 */
export function menuOpener(row: Row & Pick<MessageRowProps, 'onBubbleLongPress'>, takesEnter?: boolean) {
  if (!canGiveUp(row.currentMessage) && !canRevoke(row)) return undefined;
  const onLongPress = () => row.onBubbleLongPress(row.currentMessage);
  const onKeyDown = (event: KeyPress) => {
    const isMenuKey = event.key === 'ContextMenu' || (event.shiftKey && event.key === 'F10');
    const isMeant = isMenuKey || (takesEnter && event.key === 'Enter');
    if (!isMeant || event.target !== event.currentTarget) return;
    event.preventDefault();
    onLongPress();
  };
  return { onLongPress, ...(Platform.OS === 'web' && { onKeyDown, 'aria-haspopup': 'menu' }) };
}
