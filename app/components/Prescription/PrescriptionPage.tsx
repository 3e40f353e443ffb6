import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { LoadedPage } from '../LoadedPage/LoadedPage';
import { useApiRequest } from '../LoadedPage/useApiRequest';
import { PrescriptionRecord } from './PrescriptionRecord';

interface Props {
  title: string;
  kqvId: string;
  load: () => Promise<Prescription | null | undefined>;
}

/** What a doctor has prescribed or advised. After a failure it goes on loading until there is a connection again. */
export function PrescriptionPage({ title, kqvId, load }: Props) {
  const request = useApiRequest(async () => (await load()) ?? {}, kqvId);
  return (
    <LoadedPage
      title={title}
      request={{ ...request, loading: true }}
      renderPage={(record) => <PrescriptionRecord record={record} />}
    />
  );
}
