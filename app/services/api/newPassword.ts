import { isDecided, renewsToken, type RequestError, send } from './http';
import { entry, LOOK_WAIT, pause } from './operations';

/**
 * An `account` that sets a password, whose reply brings another token. Without an answer the password may have been set
 * all the same; neither the code nor the old one is good for a second try then, but the new one signs in. Only for that
 * is there a `UserName`, which the server otherwise knows from the code or the token.
 */
export const newPassword = <Params extends { UserName: string }, Reply>(
  path: string,
  signIn: (params: Params) => Promise<Reply>,
) => {
  let isUnanswered = false;
  const findArrived = async (params: Params) => {
    try {
      const signedIn = await Promise.race([signIn(params), pause(LOOK_WAIT)]);
      isUnanswered = !signedIn;
      return signedIn;
    } catch (refusal) {
      isUnanswered = !isDecided(refusal as RequestError);
      return undefined;
    }
  };
  const setPassword = async (params: Params) => {
    // It may have ended the present token: whoever asks with that again is signed out.
    const arrived = isUnanswered && (await findArrived(params));
    if (arrived) return arrived;
    return send('POST', path, { ...params, UserName: undefined }).catch(async (error: RequestError) => {
      const reply = isDecided(error) ? undefined : await findArrived(params);
      if (!reply) throw error;
      return reply;
    });
  };
  return entry<Params, Reply>(path, 'POST', (params) => {
    const reply = setPassword(params as Params);
    renewsToken(path, reply);
    return reply;
  });
};
