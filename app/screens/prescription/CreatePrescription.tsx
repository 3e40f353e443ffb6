import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PrescriptionEditor } from '../../components/Prescription/PrescriptionEditor';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { CreateAdviceParams, CreatePrescriptionParams } from '../../state/medicine/sceneParams';

/** A prescription for the patient of a chat, or a refused one that is corrected. */
export default function CreatePrescription({ pId, ...patient }: CreatePrescriptionParams) {
  if (pId) return <CorrectedPrescription pId={pId} patient={patient} />;
  return <PrescriptionEditor kind="Prescription" patient={patient} />;
}

/** Corrections count for the refused prescription alone: nothing is written before that is there. */
function CorrectedPrescription({ pId, patient }: { pId: string; patient: CreateAdviceParams }) {
  const request = useApiRequest(() => api.getPrescriptionDetail({ pId }), pId);
  if (request.data)
    return <PrescriptionEditor kind="Prescription" patient={patient} copied={request.data} copiedId={pId} />;
  return <LoadedPage title={strings('prescription.add_prescription')} request={request} renderPage={() => null} />;
}
