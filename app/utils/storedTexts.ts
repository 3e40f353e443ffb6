import AsyncStorage from '@react-native-async-storage/async-storage';
import { onSignOut } from '../state/signOut';

/** How the entries begin that hold what a member was writing. */
export const entriesOf = (userId: string | null | undefined) => `keptText.${userId ?? ''}.`;

export async function deleteStoredTexts(userId: string | null | undefined) {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith(entriesOf(userId))));
}

// `keptTexts` is loaded only in runs in which something is written. Texts of earlier runs must be deleted all the same,
// so this module is loaded with the sign-in.
onSignOut(({ userId, isExpired }) => {
  if (!isExpired) void deleteStoredTexts(userId).catch(() => undefined);
});
