import { strings } from '../../services/translations';
import { PolicyPage } from './PolicyPage';

export default function Privacy() {
  return <PolicyPage name="privacy" title={strings('settings.privacy')} />;
}
