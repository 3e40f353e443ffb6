import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { secureStorage } from './secureStorage';

const KEY = 'textKey';

async function openKey() {
  const known = await secureStorage.get(KEY);
  if (known) return AESEncryptionKey.import(known, 'base64');
  const created = await AESEncryptionKey.generate();
  await secureStorage.set(KEY, await created.encoded('base64'));
  return created;
}

let key: ReturnType<typeof openKey> | undefined;

function getKey() {
  key ??= openKey().catch((error: unknown) => {
    key = undefined;
    throw error;
  });
  return key;
}

/**
 * Encrypts a text that is too long for the protected storage, which holds the key alone. Only this installation can read
 * it again.
 */
export async function sealText(text: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await getKey());
  return sealed.combined('base64');
}

export async function openText(sealed: string): Promise<string> {
  return new TextDecoder().decode(await aesDecryptAsync(AESSealedData.fromCombined(sealed), await getKey()));
}
