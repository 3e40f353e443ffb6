import AsyncStorage from '@react-native-async-storage/async-storage';

export const OPERATE_TYPE = { GET: 'get', SAVE: 'save', UPDATE: 'update', DELETE: 'delete', CLEAR: 'clear' } as const;

/** Small records that are kept on the phone beside the saved store, each as JSON text under a key of its own. */
export const jsonStorage = {
  async get<Value = unknown>(key: string): Promise<Value | null> {
    const text = await AsyncStorage.getItem(key);
    return text === null ? null : JSON.parse(text);
  },
  save: (key: string, value: unknown) => AsyncStorage.setItem(key, JSON.stringify(value)),
  /** Lays the fields of a record over the stored one; a text replaces it. */
  async update(key: string, value: string | object) {
    const stored = typeof value === 'string' ? null : await jsonStorage.get<object>(key);
    await jsonStorage.save(key, typeof value === 'string' ? value : { ...stored, ...value });
  },
  delete: (key: string) => AsyncStorage.removeItem(key),
  clear: () => AsyncStorage.clear(),
};
