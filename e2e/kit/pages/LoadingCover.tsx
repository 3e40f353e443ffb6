import { LoadingModal } from '../../../app/components/Modal/LoadingModal';
import { strings } from '../../../app/services/translations';

export default function LoadingCover() {
  return <LoadingModal modalVisible statusText={strings('common.loading')} />;
}
