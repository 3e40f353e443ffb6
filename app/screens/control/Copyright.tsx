import { strings } from '../../services/translations';
import { PolicyPage } from './PolicyPage';

export default function Copyright() {
  return <PolicyPage name="copyright" title={strings('settings.copyright')} />;
}
