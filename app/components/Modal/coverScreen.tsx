import { strings } from '../../services/translations';
import { showOverlay } from '../Overlay/overlay';
import { LoadingModal } from './LoadingModal';
import { MaskedModal } from './MaskedModal';

/** Takes all touches from code without a screen of its own, until it is removed. */
export const coverScreen = () => showOverlay(<LoadingModal modalVisible statusText={strings('common.loading')} />);

/** The same, but nothing shows: for while a message is being read. */
export const coverUnseen = () =>
  showOverlay(
    <MaskedModal visible style={{ backgroundColor: 'transparent' }}>
      {null}
    </MaskedModal>,
  );
