/*
 * Makes up what a patient writes in a chat. Both exports take a patient's id and return a
 * function, so the stored messages are read at the moment an answer is wanted, not when the
 * function is made.
 */
import { MessageType } from '../../app/state/messages/messageTypes';
import { patients } from '../patients/patients';
import { chatMessages } from './sessions';
import type { Answer } from './careChats';

/** Patients answer every text of their doctor, by turns, in their own language. */
const ANSWERS = {
  zh: [
    '好的医生，我记住了，谢谢您！',
    '昨晚睡得比前几天好，疼痛大概三分。',
    '药还剩一周的量，需要提前去开吗？',
    '收到，我按您说的先热敷，再做拉伸。',
    '今天上午头痛了半小时，没有吃药就缓解了。',
  ],
  en: [
    'Thank you, doctor. I will note it down in the diary.',
    'I slept better last night. The pain is about a three now.',
    'The tablets will last another week. Should I ask for more before that?',
    'All right, heat first, and then the stretching.',
  ],
};

export const patientAnswer =
  (patientId: string): Answer =>
  () => {
    // Counts this patient's messages in all chats. After 7 of them the Chinese list of five gives
    // index 2, the English list of four index 3.
    const written = chatMessages.filter(({ authorId }) => authorId === patientId).length;
    // An unknown patient, or one without a country, answers in Chinese.
    const answers = ANSWERS[patients.get(patientId)?.Country?.en === 'USA' ? 'en' : 'zh'];
    return { authorId: patientId, content: { text: answers[written % answers.length] } };
  };

/** After a consultation the patient says how it was. */
export const patientRating =
  (patientId: string): Answer =>
  () => ({
    authorId: patientId,
    kind: MessageType.Rating,
    content: { Score: 5, text: '医生回复很快，讲得很清楚，谢谢！' },
  });
