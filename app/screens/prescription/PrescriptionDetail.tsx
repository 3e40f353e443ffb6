import { PrescriptionPage } from '../../components/Prescription/PrescriptionPage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';

export default function PrescriptionDetail({ kqvId }: { kqvId: string }) {
  return (
    <PrescriptionPage
      title={strings('prescription.prescriptionDetail')}
      kqvId={kqvId}
      load={() => api.getPrescriptionDetail({ pId: kqvId })}
    />
  );
}
