/** @jest-environment node */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { signedFields } from '../../app/services/uploads/signedFields';
import { MINUTE } from '../../app/utils/timeSpans';
import { fileOf, issueCredential, mayRead, openStorage, signedAddress, storeForm } from './objects';

const folder = mkdtempSync(join(tmpdir(), 'halvora-oss-'));
beforeAll(() => openStorage(folder));
afterAll(() => rmSync(folder, { recursive: true }));

/** The form that the application sends, with a few fields in another way. */
function formOf(credential: ReturnType<typeof issueCredential>, key: string, changed: Record<string, string> = {}) {
  const form = new FormData();
  const fields = { ...signedFields({ ...credential, Expiration: '2999-12-31T23:59:59.000Z' }, key), ...changed };
  Object.entries(fields).forEach(([name, value]) => form.append(name, value));
  form.append('file', new Blob(['picture']));
  return form;
}

test('stores what a valid credential has signed, inside its bucket', async () => {
  const credential = issueCredential(MINUTE);
  const send = (key: string, changed?: Record<string, string>) =>
    storeForm('halvora', formOf(credential, key, changed));
  expect(await send('static/img/chat/1/a.jpg')).toBeUndefined();
  expect(readFileSync(fileOf('halvora', 'static/img/chat/1/a.jpg')!, 'utf8')).toBe('picture');

  expect(await send('b.jpg', { signature: 'x'.repeat(28) })).toBe('SignatureDoesNotMatch');
  expect(await send('b.jpg', { 'x-oss-security-token': 'made-up' })).toBe('InvalidAccessKeyId');
  expect(await storeForm('halvora', formOf(issueCredential(-1), 'b.jpg'))).toBe('SecurityTokenExpired');
  expect(await send('../../b.jpg')).toBe('InvalidArgument');
  expect(existsSync(join(folder, 'b.jpg'))).toBe(false);
});

test('a private object is read at its signed address only, and only for a while', () => {
  const [path, query] = signedAddress('halvora-private', '/audio/1/a.wav').split('?');
  const signed = Object.fromEntries(new URLSearchParams(query));
  expect(path).toBe('/oss/halvora-private/audio/1/a.wav');
  expect(mayRead('halvora-private', 'audio/1/a.wav', {})).toBe(false);
  expect(mayRead('halvora-private', 'audio/1/a.wav', signed)).toBe(true);
  expect(mayRead('halvora-private', 'audio/1/b.wav', signed)).toBe(false);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60 * MINUTE);
  expect(mayRead('halvora-private', 'audio/1/a.wav', signed)).toBe(false);
  now.mockRestore();
});
