import { strings } from '../../services/translations';
import { showOverlay } from '../Overlay/overlay';
import { LoadingModal } from './LoadingModal';

/** Takes all touches from code without a screen of its own, until it is removed. */
export const coverScreen = () => showOverlay(<LoadingModal modalVisible statusText={strings('common.loading')} />);
