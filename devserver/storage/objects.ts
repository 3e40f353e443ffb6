import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve, sep } from 'node:path';
import type { ReceivedForm } from '../handlers';
import type { StsToken } from '../../app/services/uploads/credential';

const CREDENTIAL_LIFE = 60 * 60_000;
const ADDRESS_LIFE = 60 * 60_000;
const PUBLIC_BUCKET = 'halvora';
const PRIVATE_BUCKET = /-private$/;

const credentials = new Map<string, StsToken>();
const addressKey = randomBytes(32);

let folder: string;
export const openStorage = (root: string) => {
  folder = resolve(root);
};

/** Where an object is kept. A key that would lead out of its bucket has no place. */
export function fileOf(bucket: string, key: string) {
  const root = resolve(folder, encodeURIComponent(bucket));
  const file = resolve(root, key.replace(/^\/+/, ''));
  return file.startsWith(root + sep) ? file : undefined;
}

const PICTURE = /\.(jpe?g|png|webp)$/i;

/** The latest picture with this id. Earlier pictures may have the same id and another file type. */
export function storedPicture(path: string, id: string) {
  const place = fileOf(PUBLIC_BUCKET, path);
  if (!place || !existsSync(place)) return undefined;
  const timeOf = (name: string) => statSync(join(place, name)).mtimeMs;
  return readdirSync(place)
    .filter((name) => PICTURE.test(name) && name.replace(PICTURE, '') === id)
    .sort((one, other) => timeOf(other) - timeOf(one))[0];
}

export function issueCredential(life = CREDENTIAL_LIFE): StsToken {
  const credential = {
    AccessKeyId: `STS.${randomBytes(8).toString('hex')}`,
    AccessKeySecret: randomBytes(20).toString('hex'),
    SecurityToken: randomBytes(32).toString('base64url'),
    Expiration: new Date(Date.now() + life).toISOString(),
  };
  credentials.set(credential.AccessKeyId, credential);
  return credential;
}

const isSame = (given: string, expected: string) =>
  given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected));

/** Takes an upload form as the real storage does; answers the refusal's name, or nothing when the object is stored. */
export async function storeForm(bucket: string, form: ReceivedForm): Promise<string | undefined> {
  const field = (name: string) => String(form.get(name) ?? '');
  const credential = credentials.get(field('OSSAccessKeyId'));
  if (!credential || !isSame(field('x-oss-security-token'), credential.SecurityToken)) return 'InvalidAccessKeyId';
  if (Date.parse(credential.Expiration) <= Date.now()) return 'SecurityTokenExpired';
  const signature = createHmac('sha1', credential.AccessKeySecret).update(field('policy')).digest('base64');
  if (!isSame(field('signature'), signature)) return 'SignatureDoesNotMatch';
  const { expiration } = JSON.parse(Buffer.from(field('policy'), 'base64').toString());
  if (!(Date.parse(expiration) > Date.now())) return 'PolicyExpired';
  const content = form.get('file');
  const file = fileOf(bucket, field('key'));
  if (!file || !(content instanceof Blob)) return 'InvalidArgument';
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, Buffer.from(await content.arrayBuffer()));
  return undefined;
}

const sign = (bucket: string, key: string, expires: string) =>
  createHmac('sha256', addressKey).update(`${bucket}\n${key}\n${expires}`).digest('base64url');

/** An address at which a private object can be read for a while. */
export function signedAddress(bucket: string, key: string) {
  const expires = String(Date.now() + ADDRESS_LIFE);
  const path = key.replace(/^\/+/, '');
  return `/oss/${bucket}/${path.split('/').map(encodeURIComponent).join('/')}?Expires=${expires}&Signature=${sign(bucket, path, expires)}`;
}

export const mayRead = (bucket: string, key: string, { Expires = '', Signature = '' }: Record<string, string>) =>
  !PRIVATE_BUCKET.test(bucket) || (Number(Expires) > Date.now() && isSame(Signature, sign(bucket, key, Expires)));
