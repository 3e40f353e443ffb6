import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { PrescriptionEditor } from '../../components/Prescription/PrescriptionEditor';
import { strings } from '../../services/translations';
import { readEither } from '../../state/medicine/readAdvice';
import type { CreateAdviceParams, CreatePrescriptionParams } from '../../state/medicine/sceneParams';

/** A prescription for the patient of a chat, or a refused one that is corrected. */
export default function CreatePrescription({ pId, ...patient }: CreatePrescriptionParams) {
  if (pId) return <CorrectedPrescription pId={pId} patient={patient} />;
  return <PrescriptionEditor kind="Prescription" patient={patient} />;
}

/** The editor opens only once the refused prescription is loaded, because the corrections apply to that one alone. */
function CorrectedPrescription({ pId, patient }: { pId: string; patient: CreateAdviceParams }) {
  const request = useApiRequest(() => readEither(pId), pId);
  const { kind, record } = request.data ?? {};
  if (kind && record) return <PrescriptionEditor kind={kind} patient={patient} copied={record} copiedId={pId} />;
  return <LoadedPage title={strings('prescription.add_prescription')} request={request} renderPage={() => null} />;
}
