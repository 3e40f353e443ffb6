import { byItself } from '../../services/api/losses';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { useLater } from '../../utils/useLater';
import { useReconnected } from '../../utils/useReconnected';
import { ListFooterComponent } from './ListFooterComponent';

/** In milliseconds. By then this line has gone if the owner of the rows loads them itself. */
const OWNERS_TURN = 100;

/** Stands in place of rows that could not be loaded. A tap loads them, and so does the end of a gap in the connection. */
export function FailedRows({ load }: { load: () => void }) {
  const later = useLater(OWNERS_TURN);
  useReconnected(() => later(() => byItself(load)));
  return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />;
}
