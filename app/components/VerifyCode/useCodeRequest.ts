import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AuthCodeRequest } from '../../state/accounts/actions';
import { isWithinMinute } from '../../state/accounts/resendRule';
import { type Action, ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useCountdown } from './useCountdown';

/** Has codes sent to a number, one a minute. After a failure the next one may be asked for at once. */
export function useCodeRequest(phone: string, requestFor: (given: AuthCodeRequest) => Action) {
  const dispatch = useDispatch();
  const { phoneNumber: prePhoneNumber, lastTime, firstTime } = useSelector((state: RootState) => state.users);
  const isSameNumber = phone === prePhoneNumber;
  const isSentAlready = () => isSameNumber && isWithinMinute(lastTime);
  const [isSent, setSent] = useState(isSentAlready);
  const { secondsLeft, start, stop } = useCountdown(phone, isSameNumber ? firstTime : null);

  const getCode = async () => {
    start();
    if (isSentAlready()) return;
    const outcome = await ask(dispatch, requestFor({ phone, prePhoneNumber, lastTime, firstTime }));
    setSent(outcome === 'done');
    if (outcome === 'failed') stop();
  };
  return { secondsLeft, isSent, getCode };
}
