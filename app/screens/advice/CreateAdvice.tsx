import { PrescriptionEditor } from '../../components/Prescription/PrescriptionEditor';
import { inWords } from '../../state/medicine/medicineLines';
import type { CreateAdviceParams } from '../../state/medicine/sceneParams';

/** A medication advice for the patient of a chat: one drug, which the pharmacy service then provides. */
export default function CreateAdvice(patient: CreateAdviceParams) {
  const { pastHistory, allergies } = patient;
  return (
    <PrescriptionEditor
      kind="Pharmacy"
      patient={patient}
      complete={(advice) => ({
        ...advice,
        Medicines: advice.Medicines.map(inWords),
        ...(pastHistory && { PastHistory: pastHistory }),
        ...(allergies && { Allergies: allergies }),
      })}
    />
  );
}
