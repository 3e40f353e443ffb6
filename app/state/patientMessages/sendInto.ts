import { isDecided, RequestError } from '../../services/api/http';
import { getLanguage } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import type { ChatState } from '../chat/chatHandlers';

/**
 * Sends something into the chat with a patient. When no answer comes, the chat of another patient may be open by then,
 * so the error names the one it is about.
 */
export async function sendInto<Reply>(
  { currentSessionId, participants }: Pick<ChatState, 'currentSessionId' | 'participants'>,
  SessionId: string,
  send: () => Promise<Reply>,
) {
  const patient = participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient);
  const name = currentSessionId === SessionId && inEitherLanguage(patient?.displayName, getLanguage());
  return send().catch((error): never => {
    if (name && error instanceof RequestError && !isDecided(error)) error.message = `${name}: ${error.message}`;
    throw error;
  });
}
