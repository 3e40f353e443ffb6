import AsyncStorage from '@react-native-async-storage/async-storage';
import { onSignOut } from '../state/signOut';

/** How the entries begin that hold what a member was writing. */
export const entriesOf = (userId: string | null | undefined) => `keptText.${userId ?? ''}.`;

export async function deleteStoredTexts(userId: string | null | undefined) {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => key.startsWith(entriesOf(userId))));
}

// Loaded with the sign-in: a run in which nothing was written has no need of `keptTexts`, and still must delete them.
onSignOut(({ userId, isExpired }) => {
  if (!isExpired) void deleteStoredTexts(userId).catch(() => undefined);
});
