import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { type Action, ask } from '../../state/requests';

const { LOADING, FAILED, IDLE, FINISH } = LIST_PAGE_STATUS;

/** How the loading of a list stands whose slice holds the rows and whether there are more. `load` asks for a page. */
export function useAskedStatus(hasMore: boolean) {
  const dispatch = useDispatch();
  const [running, setRunning] = useState<ListPageStatus>();
  const newest = useRef<object>(undefined);
  const load = async (request: Action) => {
    newest.current = request;
    setRunning(LOADING);
    const outcome = await ask(dispatch, request);
    if (newest.current === request) setRunning(outcome === 'failed' ? FAILED : undefined);
  };
  return { status: running ?? (hasMore ? IDLE : FINISH), load };
}
