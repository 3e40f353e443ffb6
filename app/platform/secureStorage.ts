import * as SecureStore from 'expo-secure-store';

/** A push may start the application while the phone is locked: it must find the member signed in. */
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The phone's protected credential storage: texts that grant access are kept here and nowhere else. */
export const secureStorage = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value, readable),
  delete: (key: string) => SecureStore.deleteItemAsync(key),
  /** A phone runs the application once: nobody else writes. */
  onChangedElsewhere(_key: string, _handle: () => void) {},
};
