import type { ReactNode } from 'react';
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
  renderPart: (data: NonNullable<Data>) => ReactNode;
}

/** What one request brings; when it has failed, a way to repeat it stands there instead. */
export function LoadedPart<Data>({ request, known, placeholder = <LoadingView />, renderPart }: Props<Data>) {
  const data = request.data ?? known;
  if (data) return renderPart(data as NonNullable<Data>);
  return request.loading ? (
    placeholder
  ) : (
    <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void request.run()} />
  );
}
