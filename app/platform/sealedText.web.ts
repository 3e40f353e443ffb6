const DATABASE = 'halvora-keys';
const STORE = 'keys';
const ALGORITHM = 'AES-GCM';
const IV_LENGTH = 12;

const answerOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The key never leaves the browser's own key handling: it can be used, but not read, by any script. */
async function openKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await answerOf(opening);
  const keys = () => database.transaction(STORE, 'readwrite').objectStore(STORE);
  const known = await answerOf<CryptoKey | undefined>(keys().get(ALGORITHM));
  if (known) return known;
  const created = await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, ['encrypt', 'decrypt']);
  await answerOf(keys().put(created, ALGORITHM));
  return created;
}

let key: Promise<CryptoKey> | undefined;
const getKey = () => (key ??= openKey());

const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export async function sealText(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const bytes = new TextEncoder().encode(text);
  const secret = new Uint8Array(await crypto.subtle.encrypt({ name: ALGORITHM, iv }, await getKey(), bytes));
  return toText(new Uint8Array([...iv, ...secret]));
}

export async function openText(sealed: string): Promise<string> {
  const bytes = toBytes(sealed);
  const iv = bytes.slice(0, IV_LENGTH);
  const text = await crypto.subtle.decrypt({ name: ALGORITHM, iv }, await getKey(), bytes.slice(IV_LENGTH));
  return new TextDecoder().decode(text);
}
