/*
 * Turns a request for a patient's rows into a paged list inside a collapsing tab. `usePages` holds
 * the rows and the status, and the list's scroll and refresh events drive it.
 */
import type { ReactElement } from 'react';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { LinesPlaceholder } from '../../../components/CustomPlaceholder/LinesPlaceholder';
import type { CollapseScene } from '../../../components/CollapseScrollTabView/collapseScene';
import { HFlatList } from '../../../components/CollapseScrollTabView/HFlatList';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { usePages } from '../../../components/List/usePages';
import { useReturn } from '../../../navigations/useReturn';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';

const { FINISH, FAILED } = LIST_PAGE_STATUS;

interface Props<Row> extends Partial<CollapseScene> {
  patientId: string;
  /** Loads the rows after the first `skip` ones, and the total number. */
  read: (query: { pId: string; skip: number }) => Promise<{ rows?: readonly Row[]; total?: number }>;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  ListEmptyComponent?: ReactElement;
}

/** What belongs to one patient, as a tab of the patient's page lists it. */
export function PatientPages<Row>({
  patientId,
  read,
  keyOf,
  renderRow,
  ListEmptyComponent = <EmptyWithoutButton />,
  ...scene
}: Props<Row>) {
  const { rows, status, pages } = usePages<Row>({ keepsRows: true });
  // Tied to `patientId` and not to `read`, because a caller such as `PatientForms` passes a new
  // `read` at each render. `load` keeps the one it started with, so `read` should rely on its
  // query alone.
  useBeforePaint(() => {
    // Pages by offset and ignores the page number: with 20 rows loaded, the next call skips 20.
    const load = async (_page: number, skip: number) => {
      const { rows: found = [], total = 0 } = await read({ pId: patientId, skip });
      return { rows: found, total };
    };
    pages.start(load, true);
  }, patientId);
  // A survey may have been submitted, or a consultation concluded, on a page above.
  useReturn(() => void pages.renew(keyOf));
  // What stands in for the rows: a retry after a failure, the empty view only once loading has
  // finished, and placeholder lines in any other state, so "empty" is not claimed too early.
  const withoutRows = () => {
    if (status === FAILED) return <ListFooterComponent status={status} onRefresh={pages.restart} />;
    return status === FINISH ? ListEmptyComponent : <LinesPlaceholder />;
  };
  return (
    <HFlatList
      {...scene}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      status={status}
      onEndReached={pages.more}
      onRefresh={pages.restart}
      ListEmptyComponent={withoutRows()}
    />
  );
}
