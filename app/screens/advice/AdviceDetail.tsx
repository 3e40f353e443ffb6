/*
 * Shows one medication advice: the shared prescription page gets a loader bound to the `kqvId` and
 * `AdviceContent` as the component for what it reads.
 */
import { AdviceContent } from '../../components/Prescription/AdviceContent';
import { PrescriptionPage } from '../../components/Prescription/PrescriptionPage';
import { strings } from '../../services/translations';
import { readAdvice } from '../../state/medicine/readAdvice';

export default function AdviceDetail({ kqvId }: { kqvId: string }) {
  return (
    <PrescriptionPage
      title={strings('prescription.medication_advice_detail')}
      kqvId={kqvId}
      load={() => readAdvice(kqvId)}
      Content={AdviceContent}
    />
  );
}
