import type { ReactNode } from 'react';
import { isDecided } from '../../services/api/http';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';
import type { ApiRequest } from './useApiRequest';

interface Props<Data> {
  request: ApiRequest<Data>;
  /** What the page is opened from may show some of it already. */
  known?: Data;
  /** Stands there until the first answer. */
  placeholder?: ReactNode;
  /** Stands there when the server has refused: what was asked for is gone. */
  removed?: ReactNode;
  renderPart: (data: NonNullable<Data>) => ReactNode;
}

/** What one request brings; when it has failed, a way to repeat it stands there instead. */
export function LoadedPart<Data>({ request, known, placeholder = <LoadingView />, removed, renderPart }: Props<Data>) {
  const data = request.data ?? known;
  if (data) return renderPart(data as NonNullable<Data>);
  if (request.loading) return placeholder;
  if (removed && isDecided(request.error as object)) return removed;
  return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void request.run()} />;
}
