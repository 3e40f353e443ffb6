import { randomUUID } from 'node:crypto';
import type { Handlers } from '../handlers';
import { collection } from '../records';

const feedback = collection<object>('feedback');

export const feedbackHandlers: Handlers = {
  submitAppFeedback(sent, { account }) {
    feedback.put(randomUUID(), { ...sent, from: account.id, at: new Date().toISOString() });
    return null;
  },
};
