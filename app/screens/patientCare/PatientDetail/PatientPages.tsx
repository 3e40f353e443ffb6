import type { ReactElement } from 'react';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { LinesPlaceholder } from '../../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../../components/List/CustomFlatList';
import { usePages } from '../../../components/List/usePages';

interface Props<Row> {
  patientId: string;
  /** Brings the rows after so many, and how many there are in all. */
  read: (query: { pId: string; skip: number }) => Promise<{ rows?: readonly Row[]; total?: number }>;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  ListEmptyComponent?: ReactElement;
}

/** What belongs to one patient, as a tab of the patient's page lists it. */
export function PatientPages<Row>({ patientId, read, keyOf, renderRow, ListEmptyComponent }: Props<Row>) {
  const { rows, status, pages } = usePages<Row>({ keepsRows: true });
  useBeforePaint(() => {
    const load = async (_page: number, skip: number) => {
      const { rows: found = [], total = 0 } = await read({ pId: patientId, skip });
      return { rows: found, total };
    };
    pages.start(load, true);
  }, patientId);
  return (
    <CustomFlatList
      skeleton={<LinesPlaceholder />}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      status={status}
      onEndReached={pages.more}
      onRefresh={pages.restart}
      ListEmptyComponent={ListEmptyComponent}
    />
  );
}
