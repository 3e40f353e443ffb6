import { getStringAsync } from 'expo-clipboard';

/** What was copied last, as text. */
export const readClipboard = () => getStringAsync().catch(() => '');
