import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';

/** The access token for the outside service that turns speech into text. */
export const speechToken = randomUUID();

const SAID = [
  '医生，我想问一下，这个药要吃多久？',
  '今天走了二十分钟，膝盖有一点酸，休息以后就好了。',
  '谢谢医生，我记住了。',
  '晚上还是会痛醒一次，大概五分钟就过去了。',
];
const SHORTEST = 16_000;
let answered = 0;

/** Stands in for that service. It finds a text in every recording of half a second or more. */
export const addSpeechRoute = (server: FastifyInstance) =>
  server.post('/pro_api', async (request) => {
    const { token, len = 0, speech = '' } = (request.body ?? {}) as { token?: string; len?: number; speech?: string };
    if (token !== speechToken) return { err_no: 3302, err_msg: 'authentication failed' };
    if (Buffer.from(speech, 'base64').length !== len) return { err_no: 3300, err_msg: 'speech length error' };
    if (len < SHORTEST) return { err_no: 3301, err_msg: 'speech quality error' };
    return { err_no: 0, err_msg: 'success.', result: [SAID[answered++ % SAID.length]] };
  });
