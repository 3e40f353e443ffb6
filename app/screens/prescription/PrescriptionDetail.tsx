import { PrescriptionPage } from '../../components/Prescription/PrescriptionPage';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { strings } from '../../services/translations';
import { readAdvice } from '../../state/medicine/readAdvice';

/** The pharmacist's verdict does not say whether it is on a prescription or on a medication advice. */
async function readEither(pId: string) {
  const prescription = await api.getPrescriptionDetail({ pId }).catch((error: RequestError) => {
    if (!isDecided(error)) throw error;
    return null;
  });
  return prescription ?? readAdvice(pId);
}

export default function PrescriptionDetail({ kqvId }: { kqvId: string }) {
  return (
    <PrescriptionPage title={strings('prescription.prescriptionDetail')} kqvId={kqvId} load={() => readEither(kqvId)} />
  );
}
