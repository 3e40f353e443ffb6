import { Platform } from 'react-native';
import { generateUUID } from '../utils/uuid';
import { jsonStorage } from '../services/jsonStorage';

const INSTALLATION_KEY = 'installationId';

async function getInstallationId() {
  const known = (await jsonStorage.get(INSTALLATION_KEY)) as string | null;
  if (known) return known;
  const created = generateUUID();
  await jsonStorage.save(INSTALLATION_KEY, created).catch(() => undefined);
  return created;
}

/** The phone's own id where it offers one, else one made when the application was first started. */
export async function getUniqueId() {
  if (Platform.OS === 'web') return getInstallationId();
  const Application = await import('expo-application');
  const id = Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync();
  return id ?? getInstallationId();
}
