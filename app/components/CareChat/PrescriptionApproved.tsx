/*
 * Tells the doctor about an approval through a `Notice` whose link opens the details. The same
 * message serves prescriptions and medication advice, so `useIsAdvice` looks at the id to choose
 * between the two scenes.
 */
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import type { CardProps } from '../Chat/rowProps';
import { Notice } from './Notice';
import { useIsAdvice } from './useIsAdvice';

/** A pharmacist has approved a prescription or a medication advice. */
export function PrescriptionApproved(props: CardProps) {
  const { entityId = '' } = props.currentMessage;
  const isAdvice = useIsAdvice(entityId);
  return (
    <Notice
      {...props}
      icon={Images.patientCare.consultation_completed}
      title={strings('prescription.approved')}
      link={strings('prescription.view_details')}
      onPressLink={() => openScene(isAdvice ? 'adviceDetail' : 'prescriptionDetail', { kqvId: entityId })}
    />
  );
}
