import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { LoadedPage } from '../LoadedPage/LoadedPage';
import { useApiRequest } from '../LoadedPage/useApiRequest';
import { PrescriptionRecord } from './PrescriptionRecord';

interface Props {
  title: string;
  kqvId: string;
  load: () => Promise<Prescription | null | undefined>;
}

/** What a doctor has prescribed or advised. */
export function PrescriptionPage({ title, kqvId, load }: Props) {
  const request = useApiRequest(async () => (await load()) ?? {}, kqvId);
  return <LoadedPage title={title} request={request} renderPage={(record) => <PrescriptionRecord record={record} />} />;
}
