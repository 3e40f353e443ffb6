import { strings } from '../../services/translations';
import { PolicyPage } from './PolicyPage';

export default function Disclaimer() {
  return <PolicyPage name="disclaimer" title={strings('settings.disclaimer')} />;
}
