import type { MessageContent } from '../../app/state/chat/messageContent';
import type { MessageType } from '../../app/state/messages/messageTypes';
import type { Account } from '../accounts/accounts';
import { Refusal } from '../handlers';
import type { Answer } from './careChats';

/** What a doctor sends from a template: its card, and what comes back later. */
interface Made {
  content: MessageContent;
  answer?: Answer;
}
type Maker = (doctor: Account, patientId: string, templateId: string) => Made;

const makers = new Map<MessageType, Maker>();

/** Surveys, plans and packages are kept by areas of their own, which say here what a chat shows of a new one. */
export const makesForChats = (kind: MessageType, make: Maker) => void makers.set(kind, make);

export function makeFromTemplate(kind: MessageType, ...ids: Parameters<Maker>) {
  const make = makers.get(kind);
  if (!make)
    throw new Refusal(`The local server keeps no templates for ${kind} yet`, `本地服务器还没有 ${kind} 的模板`);
  return make(...ids);
}
