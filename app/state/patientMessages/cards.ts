import { receive, rowsOf } from '../chat/unsent';
import { MessageType } from '../messages/messageTypes';
import { PRESCRIPTION_TYPE_TO_STATUS } from '../patientCare/careEnums';
import type { CareChatMessage } from './careChat';

const { SurveyResult, PrescriptionFailVerify, PrescriptionPassVerify } = MessageType;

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

/**
 * Brings earlier cards up to date with the latest messages. The server has done so with the cards among those. What the
 * chat held `before` tells nothing new: an approved order may have been cancelled since.
 */
export function withNews(
  messages: CareChatMessage[],
  latest: readonly CareChatMessage[],
  before: readonly CareChatMessage[],
) {
  const known = new Set(before.map(({ _id }) => _id));
  const telling = latest.filter((message) => newsIn(message) && !known.has(message._id));
  if (!telling.length) return messages;
  const current = new Set(latest.map(({ _id }) => _id));
  return messages.map((held) => {
    const news = current.has(held._id) ? undefined : newsOf(telling, held.entityId);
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
