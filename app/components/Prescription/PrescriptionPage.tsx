import type { ComponentType } from 'react';
import type { Prescription } from '../../state/medicine/prescriptionRecords';
import { LoadedPage } from '../LoadedPage/LoadedPage';
import { useApiRequest } from '../LoadedPage/useApiRequest';
import { type ContentProps, PrescriptionContent } from './PrescriptionContent';
import { PrescriptionRecord } from './PrescriptionRecord';

interface Props {
  title: string;
  kqvId: string;
  load: () => Promise<Prescription | null | undefined>;
  Content?: ComponentType<ContentProps>;
}

/** What a doctor has prescribed or advised. */
export function PrescriptionPage({ title, kqvId, load, Content = PrescriptionContent }: Props) {
  // An answer without medicines is none: shown, it would read as if nothing had been prescribed.
  const request = useApiRequest(async () => {
    const record = await load();
    return record?.Medicines ? record : null;
  }, kqvId);
  return (
    <LoadedPage
      title={title}
      request={request}
      renderPage={(record) => <PrescriptionRecord record={record} Content={Content} />}
    />
  );
}
