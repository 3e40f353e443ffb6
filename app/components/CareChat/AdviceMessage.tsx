import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { CardProps } from '../Chat/rowProps';
import { MedicationCard } from './MedicationCard';

/** Medicines that the doctor advises, for the patient to order from the pharmacy. */
export const AdviceMessage = (props: CardProps) => (
  <MedicationCard
    {...props}
    title={strings('prescription.medication_advice')}
    onPress={() => openScene('adviceDetail', { kqvId: props.currentMessage.entityId ?? '' })}
  />
);
