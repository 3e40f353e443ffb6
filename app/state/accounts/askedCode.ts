import { jsonStorage } from '../../services/jsonStorage';
import { MINUTE } from '../../utils/timeSpans';
import type { AskedCode } from './actions';

const KEY = 'askedCode';
/** The server forgets a code after this time. */
const LIFE = 10 * MINUTE;

/**
 * Keeps the verification on the phone: the application may start anew while the member reads the text message, and the
 * code is still good.
 */
export const askedCode = {
  keep: (asked: AskedCode) => jsonStorage.save(KEY, asked).catch(() => undefined),
  forget: () => jsonStorage.delete(KEY).catch(() => undefined),
  async read() {
    const asked = await jsonStorage.get<AskedCode>(KEY).catch(() => null);
    return Math.abs(Date.now() - (asked?.firstTime ?? 0)) < LIFE ? asked : null;
  },
};
