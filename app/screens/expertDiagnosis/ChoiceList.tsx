import type { ReactElement } from 'react';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import type { ApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PatientsPlaceholder } from '../../components/Patients/PatientsPlaceholder';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';

interface Props<Row> {
  /** A response without the list counts as failed: it must not look as if there were nobody to choose. */
  request: ApiRequest<readonly Row[] | null | undefined>;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** The rows are drawn again when this changes. */
  chosen: unknown;
}

const { LOADING, FAILED, FINISH } = LIST_PAGE_STATUS;

/** The people to choose from in a step. */
export const ChoiceList = <Row,>({ request, keyOf, renderRow, chosen }: Props<Row>) => (
  <CustomFlatList
    data={request.data}
    status={request.loading ? LOADING : request.error || !request.data ? FAILED : FINISH}
    onRefresh={request.run}
    hideFooter
    skeleton={<PatientsPlaceholder />}
    ListEmptyComponent={<EmptyWithoutButton />}
    keyExtractor={keyOf}
    extraData={chosen}
    renderItem={({ item }) => renderRow(item)}
  />
);
