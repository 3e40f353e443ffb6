import { byItself } from '../../services/api/losses';
import { useLater } from '../../utils/useLater';
import { useNewest } from '../../utils/useNewest';
import { useReconnected } from '../../utils/useReconnected';

/** In milliseconds. By then the rows are on their way if their owner loads them itself. */
const OWNERS_TURN = 100;

/**
 * Loads rows that could not be loaded once the server can be reached again. The list itself has to listen: the line that
 * tells of the failure is not drawn while its scene is frozen, and would hear nothing.
 */
export function useFailedRows(hasFailed: boolean, load: () => void) {
  const later = useLater(OWNERS_TURN);
  const newest = useNewest(() => hasFailed && load());
  useReconnected(() => later(() => byItself(() => newest.current())));
}
