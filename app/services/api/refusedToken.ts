import { createListeners } from '../../utils/listeners';

/**
 * Tells when the server no longer knows the present token. The store follows this from the start, so it stands apart
 * from the table of operations, which would run before the sign-in screen.
 */
export const refusedToken = createListeners();
