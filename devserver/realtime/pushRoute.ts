import type { FastifyInstance } from 'fastify';
import { findByName, accounts } from '../accounts/accounts';
import { PUSH_TYPE } from '../../app/services/constants/push';
import { type Push, push, send } from './connections';

interface Trial {
  account: string;
  message?: Push;
  isOpened?: boolean;
  /** In place of a message: text that is sent as it is, to see what the application makes of it. */
  body?: string;
}

const LOOPBACK = /^(127\.|::1$|::ffff:127\.)/;

/** For trying out pushes from this machine. Pages in a browser always name their origin, and are not let in. */
export const addPushRoute = (server: FastifyInstance) =>
  server.post('/dev/push', async (request, reply) => {
    if (!LOOPBACK.test(request.ip) || request.headers.origin)
      return reply.code(403).send({ error: 'Only for this machine.' });
    const { account: name = '', message, isOpened, body } = (request.body ?? {}) as Partial<Trial>;
    const account = accounts.get(name) ?? findByName(name);
    if (!account) return reply.code(404).send({ error: `There is no account ${name}.` });
    if (body !== undefined) return { windows: send(account.id, 'push', { type: PUSH_TYPE.MESSAGE, body }) };
    if (!message?.Type) return reply.code(400).send({ error: 'A push needs a Type.' });
    return { windows: push(account, message, isOpened) };
  });
