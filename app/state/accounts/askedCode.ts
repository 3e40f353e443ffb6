import { jsonStorage } from '../../services/jsonStorage';
import { MINUTE } from '../../utils/timeSpans';
import type { AskedCode } from './actions';

const KEY = 'askedCode';
/** The server forgets a code after this time. */
const LIFE = 10 * MINUTE;

/** Whoever goes to read a text message may find the application started anew. The code is good all the same. */
export const askedCode = {
  keep: (asked: AskedCode) => jsonStorage.save(KEY, asked).catch(() => undefined),
  forget: () => jsonStorage.delete(KEY).catch(() => undefined),
  async read() {
    const asked = await jsonStorage.get<AskedCode>(KEY).catch(() => null);
    return Math.abs(Date.now() - (asked?.firstTime ?? 0)) < LIFE ? asked : null;
  },
};
