// The invitation stands for the request that it replaces.
// oxlint-disable-next-line no-restricted-imports
import { ShowGuidePop } from '../../components/Guide/ShowGuidePop';
import { APP_MODAL_TYPES } from '../../services/constants/popups';

/** Nobody is asked to be friends by a member who has said nothing of the own work. */
export const askToCompleteProfile = () => ShowGuidePop.show({ type: APP_MODAL_TYPES.PROFILE });
