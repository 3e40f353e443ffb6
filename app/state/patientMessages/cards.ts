import type { ChatMessageRecord } from '../chat/chatRecords';
import { receive, rowsOf } from '../chat/unsent';
import { MessageType } from '../messages/messageTypes';
import { PRESCRIPTION_STATUS, PRESCRIPTION_TYPE_TO_STATUS } from '../patientCare/careEnums';
import type { CareChatMessage } from './careChat';

const { SurveyRequest, ConsultationCouponGift, SurveyResult, PrescriptionFailVerify, PrescriptionPassVerify } =
  MessageType;
const { PendingVerify } = PRESCRIPTION_STATUS;

/** The new status that a message reports. Earlier messages about the same survey or prescription show it, too. */
function newsIn({ MessageType: kind }: CareChatMessage): Partial<CareChatMessage> | undefined {
  if (kind === SurveyResult) return { SurveyStatus: 'Submitted' };
  if (kind === PrescriptionFailVerify || kind === PrescriptionPassVerify)
    return { PrescriptionStatus: PRESCRIPTION_TYPE_TO_STATUS[kind] };
  return undefined;
}

/** The latest status that these messages report of an entity. The newest message comes first. */
const newsOf = (messages: readonly CareChatMessage[], entityId: string | undefined) =>
  entityId
    ? messages
        .filter((held) => held.entityId === entityId)
        .map(newsIn)
        .find(Boolean)
    : undefined;

/** An approved prescription can have been paid or cancelled since. */
const awaitsNews = ({ PrescriptionStatus: status = PendingVerify }: CareChatMessage) => status === PendingVerify;

/** Brings earlier cards up to date with the latest messages. The server has done so with the cards among those. */
export function withNews(messages: CareChatMessage[], latest: readonly CareChatMessage[]) {
  const telling = latest.filter(newsIn);
  if (!telling.length) return messages;
  const known = new Set(latest.map(({ _id }) => _id));
  return messages.map((held) => {
    const news = awaitsNews(held) && !known.has(held._id) ? newsOf(telling, held.entityId) : undefined;
    return news ? { ...held, ...news } : held;
  });
}

/**
 * Shows a card that its editor has sent. If the response is slow, the chat may already hold the card, or news of its
 * entity.
 */
export function addCard(state: Parameters<typeof receive>[0], card: CareChatMessage) {
  const known = rowsOf(state.messages).filter(({ entityId }) => entityId && entityId === card.entityId);
  if (known.every(({ MessageType: kind }) => kind !== card.MessageType))
    receive(state, { ...card, ...newsOf(known, card.entityId) });
}

/**
 * Whether a survey or a coupon is being sent. The doctor may then be asked about it, and a question that appears while
 * somebody is typing swallows some words.
 */
export const mayAskBack = ({ preView, MessageType: kind }: ChatMessageRecord) =>
  preView && (kind === SurveyRequest || kind === ConsultationCouponGift);
