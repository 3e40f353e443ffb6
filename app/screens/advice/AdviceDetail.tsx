import { PrescriptionPage } from '../../components/Prescription/PrescriptionPage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';

export default function AdviceDetail({ kqvId }: { kqvId: string }) {
  return (
    <PrescriptionPage
      title={strings('prescription.medication_advice_detail')}
      kqvId={kqvId}
      load={async () => (await api.getPharmacyPrescriptionDetail({ pId: kqvId }))?.Prescriptions?.[0]}
    />
  );
}
