/*
 * Shows one prescription by giving the shared page its id and a loader, which passes on the record
 * from `readEither` and drops its kind.
 */
import { PrescriptionPage } from '../../components/Prescription/PrescriptionPage';
import { strings } from '../../services/translations';
import { readEither } from '../../state/medicine/readAdvice';

export default function PrescriptionDetail({ kqvId }: { kqvId: string }) {
  return (
    <PrescriptionPage
      title={strings('prescription.prescriptionDetail')}
      kqvId={kqvId}
      load={async () => (await readEither(kqvId)).record}
    />
  );
}
