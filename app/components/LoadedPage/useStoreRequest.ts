import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { type Action, ask } from '../../state/requests';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';
import type { ApiRequest } from './useApiRequest';

/** Asks for what the store will hold as `data`; like `useApiRequest`, which does so for what only one page needs. */
export function useStoreRequest<Data>(data: Data | null, request: () => Action): ApiRequest<Data> {
  const dispatch = useDispatch();
  const [hasFailed, setHasFailed] = useState(false);
  const run = async () => {
    setHasFailed(false);
    setHasFailed((await ask(dispatch, request())) === 'failed');
  };
  useBeforePaint(() => void run());
  useReconnected(() => void run());
  return { data, loading: !hasFailed, error: null, run };
}
