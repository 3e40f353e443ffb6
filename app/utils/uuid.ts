import { getRandomBytes } from 'expo-crypto';
import { v1, v4 } from 'uuid';

// The phones' script engine has no random source of its own.
const random = () => ({ random: getRandomBytes(16) });

export const generateUUID = () => v4(random());

/** An id that holds its time, for messages not yet sent and stored files. */
export const timeUUID = () => v1(random());
