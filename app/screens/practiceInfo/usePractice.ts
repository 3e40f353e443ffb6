import { useDispatch, useSelector } from 'react-redux';
import { getPracticeInfo } from '../../state/chronicPain/actions';
import type { RootState } from '../../state/rootReducer';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useStaysCurrent } from '../../utils/useReconnected';

/**
 * The doctor's practice as a request for a `LoadedPage`. Known data shows at once and is loaded again, because the
 * response to an earlier change may have been lost.
 */
export function usePractice() {
  const dispatch = useDispatch();
  const data = useSelector((state: RootState) => state.chronicPain.practiceInfo);
  const loading = useSelector((state: RootState) => state.chronicPain.loadingPracticeInfo);
  const run = async () => void dispatch(getPracticeInfo());
  useBeforePaint(() => void run());
  useStaysCurrent(() => void run());
  return { data, loading, error: null, run };
}
