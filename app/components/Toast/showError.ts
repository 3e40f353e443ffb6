import { showRootToast } from '../../utils/rootToast';

/** Tells the member what something failed with. */
export const showError = (error: unknown) => showRootToast((error as Error | undefined)?.message || error, true);
