import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PrescriptionRecord } from '../../components/Prescription/PrescriptionRecord';
import { api } from '../../services/api';
import { strings } from '../../services/translations';

export default function PrescriptionDetail({ kqvId }: { kqvId: string }) {
  const request = useApiRequest(() => api.getPrescriptionDetail({ pId: kqvId }), kqvId);
  return (
    <LoadedPage
      title={strings('prescription.prescriptionDetail')}
      request={request}
      renderPage={(record) => <PrescriptionRecord record={record} />}
    />
  );
}
