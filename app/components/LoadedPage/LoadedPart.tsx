import type { ReactNode } from 'react';
import { isDecided } from '../../services/api/http';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { ListFooterComponent } from '../List/ListFooterComponent';
import { LoadingView } from '../LoadingView';
import type { ApiRequest } from './useApiRequest';

interface Props<Data> {
  request: ApiRequest<Data>;
  /** Data that the previous page already had. It is shown until the answer comes. */
  known?: Data;
  /** Stands there until the first answer. */
  placeholder?: ReactNode;
  /** Shown when the server has refused the request: the item no longer exists. */
  removed?: ReactNode;
  renderPart: (data: NonNullable<Data>) => ReactNode;
}

/** Shows the result of one request, or a way to repeat it after a failure. */
export function LoadedPart<Data>({ request, known, placeholder = <LoadingView />, removed, renderPart }: Props<Data>) {
  const data = request.data ?? known;
  if (data) return renderPart(data as NonNullable<Data>);
  if (request.loading) return placeholder;
  if (removed && isDecided(request.error as object)) return removed;
  return <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void request.run()} />;
}
