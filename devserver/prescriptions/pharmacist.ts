/*
 * Decides on a written prescription, changes its status and returns the message that tells the
 * doctor, with the turn taken from the verdicts already in the chats.
 */
import { MessageType } from '../../app/state/messages/messageTypes';
import type { Answer } from '../chat/careChats';
import { chatMessages } from '../chat/sessions';
import { changePrescriptionStatus, prescriptions } from './prescriptions';

const { PrescriptionPassVerify, PrescriptionFailVerify } = MessageType;
const REASONS = ['用法用量与年龄不符，请核对后重新提交。', '该药与患者正在使用的药物存在相互作用，请调整后重新提交。'];

/** The pharmacist looks at what a doctor has written and not taken back, and approves and refuses by turns. */
export const verdictOn =
  (id: string): Answer =>
  () => {
    if (prescriptions.get(id)?.record.Status === 'OrderCancel') return undefined;
    // Counts the verdicts of all chats together. With 0 given the next is an approval, with 1 a
    // refusal for the first reason, with 2 an approval, with 3 a refusal for the second.
    const given = chatMessages.filter(({ kind }) => kind === PrescriptionPassVerify || kind === PrescriptionFailVerify);
    const isApproved = given.length % 2 === 0;
    changePrescriptionStatus(id, isApproved ? 'Verified' : 'FailedVerify');
    const RejectReason = isApproved ? undefined : REASONS[Math.floor(given.length / 2) % REASONS.length];
    return {
      authorId: 'system',
      kind: isApproved ? PrescriptionPassVerify : PrescriptionFailVerify,
      content: { entityId: id, RejectReason },
    };
  };
