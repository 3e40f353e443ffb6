import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { push } from '../realtime/connections';
import { type Account, accounts } from './accounts';

const PATH = '/confirm/';

/** The accounts whose address is still to be confirmed, by what their e-mails link to. */
const waiting = new Map<string, string>();

/** No e-mail leaves this machine: its link is written to the log. */
export function sendConfirmation({ id, email }: Account, host: string) {
  const link = randomUUID();
  waiting.set(link, id);
  console.log(`Confirmation for ${email}: ${host}${PATH}${link}`);
}

export const addConfirmationRoute = (server: FastifyInstance) =>
  server.get(`${PATH}:link`, async (request, reply) => {
    const account = accounts.get(waiting.get((request.params as { link: string }).link));
    if (!account) return reply.code(404).send('This link has expired. Please ask for another e-mail.');
    const { profile } = account;
    if (profile.Status === VerifyStatusEnums.Tentative) {
      accounts.change(account.id, { profile: { ...profile, Status: VerifyStatusEnums.UnVerified } });
      push(account, { Type: MESSAGE_TYPE.USER_REGISTERED });
    }
    return reply.send('Thank you, your e-mail address is confirmed.');
  });
