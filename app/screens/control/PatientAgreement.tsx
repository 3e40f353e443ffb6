import { strings } from '../../services/translations';
import { PolicyPage } from './PolicyPage';

export default function PatientAgreement() {
  return <PolicyPage name="patient-agreement" title={strings('settings.patientAgreement')} />;
}
