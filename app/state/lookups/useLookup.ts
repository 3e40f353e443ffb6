import { useDispatch, useStore } from 'react-redux';
import { useScene } from '../../navigations/useScene';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useSending } from '../../utils/useSending';
import { type Action, ask } from '../requests';
import type { RootState } from '../rootReducer';
import type { CommonDataState } from './slice';

/**
 * A reference list for a picker. It is asked for as the form comes; the function that is returned hands it on once it is
 * there, unless the member has gone elsewhere by then.
 */
export function useLookup<Field extends keyof CommonDataState>(field: Field, request: () => Action) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { isShown } = useScene();
  const list = () => getState().commonData[field] as NonNullable<CommonDataState[Field]>;
  useBeforePaint(() => void dispatch(request()));

  const [withList] = useSending(async (use: (list: NonNullable<CommonDataState[Field]>) => void) => {
    const isThere = Object.keys(list() ?? {}).length > 0 || (await ask(dispatch, request())) === 'done';
    if (isThere && isShown()) use(list());
  });
  return withList;
}
