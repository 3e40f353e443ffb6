import { useCallback, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useReturn } from '../../navigations/useReturn';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { isOfKnownList } from '../../state/pagedList';
import { type Action, ask, quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected, useStaysCurrent } from '../../utils/useReconnected';
import type { ApiRequest } from './useApiRequest';

/** Loads all rows of a list into the store with one request, and tells the list view the loading status. */
export function useStoreRequest(request: () => Action) {
  const dispatch = useDispatch();
  const [status, setStatus] = useState<ListPageStatus>(LIST_PAGE_STATUS.LOADING);
  const load = async () => {
    setStatus(LIST_PAGE_STATUS.LOADING);
    const outcome = await ask(dispatch, request());
    if (outcome !== 'dropped') setStatus(outcome === 'failed' ? LIST_PAGE_STATUS.FAILED : LIST_PAGE_STATUS.FINISH);
  };
  useBeforePaint(() => void load());
  useStaysCurrent(() => void load());
  return { status, load: () => void load() };
}

/** The same for a page. Its `data` comes from the store. */
export function useStoredPage<Data>(data: Data | null, request: () => Action): ApiRequest<Data> {
  const { status, load } = useStoreRequest(request);
  return { data, loading: status === LIST_PAGE_STATUS.LOADING, error: null, run: async () => load() };
}

/**
 * Asks for all that a screen shows of the store. What fails is asked for again once the phone has a connection, and when
 * the screen is shown again. The member has been told of the failure, and is not told again.
 */
export function useStoreRequests() {
  const { dispatch, getState } = useStore<RootState>();
  const [failed] = useState(() => new Map<string, Action>());
  const request = useCallback(
    (...requests: Action[]) =>
      requests.forEach(async (one) => {
        failed.delete(one.type);
        if ((await ask(dispatch, one)) === 'failed') failed.set(one.type, one);
      }),
    [dispatch, failed],
  );
  useReconnected(() => request(...Array.from(failed.values(), quietly)));
  useReturn(() => {
    const missing = [...failed.values()].filter((one) => !isOfKnownList(getState(), one));
    request(...missing.map(quietly));
  });
  return request;
}
