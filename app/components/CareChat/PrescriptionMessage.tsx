import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { CardProps } from '../Chat/rowProps';
import { MedicationCard } from './MedicationCard';

/** A prescription that the doctor has written. */
export const PrescriptionMessage = (props: CardProps) => (
  <MedicationCard
    {...props}
    title={strings('prescription.electroPrescription')}
    onPress={() => openScene('prescriptionDetail', { kqvId: props.currentMessage.entityId ?? '' })}
  />
);
