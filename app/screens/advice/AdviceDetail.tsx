import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PrescriptionRecord } from '../../components/Prescription/PrescriptionRecord';
import { api } from '../../services/api';
import { strings } from '../../services/translations';

export default function AdviceDetail({ kqvId }: { kqvId: string }) {
  const request = useApiRequest(
    async () => (await api.getPharmacyPrescriptionDetail({ pId: kqvId }))?.Prescriptions?.[0] ?? {},
    kqvId,
  );
  return (
    <LoadedPage
      title={strings('prescription.medication_advice_detail')}
      request={request}
      renderPage={(record) => <PrescriptionRecord record={record} />}
    />
  );
}
