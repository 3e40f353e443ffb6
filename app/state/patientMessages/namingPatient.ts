import { RequestError } from '../../services/api/http';
import { isSessionCode } from '../../services/constants/errors';
import { getLanguage } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import type { ChatState } from '../chat/chatHandlers';

/**
 * Sends something into a patient's chat. If that fails, the error names the patient, since the chat of another one may be
 * open by then.
 */
export async function namingPatient<Reply>(
  { currentSessionId, participants }: Pick<ChatState, 'currentSessionId' | 'participants'>,
  SessionId: string,
  send: () => Promise<Reply>,
) {
  const patient = participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient);
  const name = currentSessionId === SessionId && inEitherLanguage(patient?.displayName, getLanguage());
  return send().catch((error): never => {
    if (name && error instanceof RequestError && !isSessionCode(error.message))
      error.message = `${name}: ${error.message}`;
    throw error;
  });
}
