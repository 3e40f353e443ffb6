import { strings } from '../../services/translations';
import { PolicyPage } from './PolicyPage';

export default function Agreement() {
  return <PolicyPage name="agreement" title={strings('settings.agreement')} />;
}
