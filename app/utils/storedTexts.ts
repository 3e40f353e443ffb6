import AsyncStorage from '@react-native-async-storage/async-storage';
import { onSignOut } from '../state/signOut';

/** How the entries begin that are kept for a member. */
export const entriesOf = (userId: string | null | undefined) => `keptText.${userId ?? ''}.`;

/** Under keys that begin like this, each window keeps the chat messages that it could not send. */
export const UNSENT_MESSAGES = 'unsent.';

/**
 * Notes which messages a member has not seen, without their texts. The server takes them for read, so without this note
 * nobody would look for them.
 */
export const UNSEEN_MESSAGES = 'unseenMessages';

/** Tells which entries go when a member signs out: the drafts, and what the application has noted beside them. */
export function goesWith(userId: string | null | undefined) {
  const own = entriesOf(userId);
  return (entry: string) => entry.startsWith(own) && entry !== own + UNSEEN_MESSAGES;
}

export async function deleteStoredTexts(userId: string | null | undefined) {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter(goesWith(userId)));
}

// `keptTexts` is loaded only in runs in which something is written. Texts of earlier runs must be deleted all the same,
// so this module is loaded with the sign-in.
onSignOut(({ userId, isExpired }) => {
  if (!isExpired) void deleteStoredTexts(userId).catch(() => undefined);
});
