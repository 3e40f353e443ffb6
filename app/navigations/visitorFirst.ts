import { visitorLogin } from '../state/accounts/actions';

/**
 * Signs in as a visitor and then opens something: in the next turn, when the scenes have been built anew for the
 * visitor.
 */
export const visitorFirst = (open: () => void) => visitorLogin(() => void setTimeout(open));
