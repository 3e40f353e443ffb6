import type { ChatMessage } from '../chat/chatRecords';
import { receive } from '../chat/unsent';
import { MessageType } from '../messages/messageTypes';
import { PRESCRIPTION_TYPE_TO_STATUS } from '../patientCare/careEnums';

const { SurveyResult, PrescriptionFailVerify, PrescriptionPassVerify, Prescription, Pharmacy } = MessageType;

/** What a message tells of the thing that earlier messages are about. */
function newsIn({ MessageType: kind }: ChatMessage): Partial<ChatMessage> | undefined {
  if (kind === SurveyResult) return { SurveyStatus: 'Submitted' };
  if (kind === PrescriptionFailVerify || kind === PrescriptionPassVerify)
    return { PrescriptionStatus: PRESCRIPTION_TYPE_TO_STATUS[kind] };
  return undefined;
}

const isSameThing = (one: ChatMessage, other: ChatMessage) => Boolean(one.entityId) && one.entityId === other.entityId;

/** Puts a message from the server among the others, and brings the cards on the same thing up to date. */
export function addArrived(messages: ChatMessage[], arrived: ChatMessage) {
  if (messages.some(({ _id }) => _id === arrived._id)) return messages;
  const news = newsIn(arrived);
  if (news)
    return receive(
      messages.map((held) => (isSameThing(held, arrived) ? { ...held, ...news } : held)),
      arrived,
    );

  // The card that its editor has put here on its own.
  const isStored = arrived.MessageType === Prescription || arrived.MessageType === Pharmacy;
  return receive(isStored ? messages.filter((held) => !isSameThing(held, arrived)) : messages, arrived);
}

/** Shows a card from its editor. Where the answer to that is slow, the chat can know of the thing already. */
export function addCard(messages: ChatMessage[], card: ChatMessage) {
  const known = messages.filter((held) => isSameThing(held, card));
  if (known.some(({ MessageType: kind }) => kind === card.MessageType)) return messages;
  return receive(messages, { ...card, ...known.map(newsIn).find(Boolean) });
}
