import { PrescriptionEditor } from '../../components/Prescription/PrescriptionEditor';
import type { CreateAdviceParams } from '../../state/medicine/sceneParams';

/** A medication advice for the patient of a chat: one drug, which the pharmacy service then provides. */
export default function CreateAdvice(patient: CreateAdviceParams) {
  return <PrescriptionEditor kind="Pharmacy" patient={patient} />;
}
