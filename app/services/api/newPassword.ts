import { isDecided, renewsToken, type RequestError, send } from './http';
import { entry, failAwaited, LOOK_WAIT, pause } from './operations';

/**
 * An `account` operation that sets a password. Its response brings a new token.
 *
 * Without a response the password may have been set all the same. A second try would then fail, since the code or the
 * old password is used up. So this signs in with the new password to find out. Only that needs the `UserName`:
 * otherwise the server knows the member from the code or the token.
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
    // The lost request may have ended the present token, and sending that again would sign the member out.
    const arrived = isUnanswered && (await findArrived(params));
    if (arrived) return arrived;
    return send('POST', path, { ...params, UserName: undefined }).catch(async (error: RequestError) => {
      const reply = isDecided(error) ? undefined : await findArrived(params);
      if (!reply) throw error;
      return reply;
    });
  };
  return entry<Params, Reply>(path, 'POST', (params) => {
    const reply = setPassword(params as Params).catch(failAwaited);
    renewsToken(path, reply);
    return reply;
  });
};
