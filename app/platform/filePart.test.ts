import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { appendFile, withoutLocation } from './filePart';

/** The phone's files by their addresses. */
const mockFiles = new Map<string, string>();
jest.mock('expo-file-system', () => {
  const addressOf = (parts: (string | { uri: string })[]) =>
    parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  class Entry {
    uri: string;
    constructor(...parts: (string | { uri: string })[]) {
      this.uri = addressOf(parts);
    }
    get exists() {
      return [...mockFiles.keys()].some((uri) => uri.startsWith(this.uri));
    }
    create() {}
    delete() {
      for (const uri of mockFiles.keys()) if (uri.startsWith(this.uri)) mockFiles.delete(uri);
    }
    bytes = async () => new TextEncoder().encode(mockFiles.get(this.uri));
    write = (bytes: Uint8Array) => void mockFiles.set(this.uri, new TextDecoder().decode(bytes));
  }
  return { File: Entry, Directory: Entry, Paths: { cache: 'file:///cache' } };
});

const PhoneForm = jest.requireActual('react-native/Libraries/Network/FormData').default;
const TELLING = 'exif:GPSLatitude="31,13N"';
const SILENT = 'exif:GPSLatitude="      "';

beforeEach(() => {
  mockFiles.clear();
  mockFiles.set('file:///tmp/a.jpg', TELLING);
  mockFiles.set('file:///tmp/b.jpg', 'nothing');
});

test('both ways to send a form on a phone find the file', async () => {
  const form = new PhoneForm();
  await appendFile(form, 'files[]', { path: '/tmp/a.jpg', name: 'me.jpg', type: 'image/jpeg' });

  // What `XMLHttpRequest` hands to the phone can hold no functions.
  expect(form.getParts()).toEqual([
    {
      uri: 'file:///tmp/a.jpg',
      name: 'me.jpg',
      type: 'image/jpeg',
      fieldName: 'files[]',
      headers: expect.objectContaining({ 'content-type': 'image/jpeg' }),
    },
  ]);

  form.entries = () => form._parts;
  const { body } = await convertFormDataAsync(form, 'border');
  expect(new TextDecoder().decode(body)).toContain(
    `filename="me.jpg"\r\ncontent-type: image/jpeg\r\n\r\n${SILENT}\r\n--border--`,
  );
  expect(mockFiles.size).toBe(2);
});

test('what reads a file by itself gets a copy that does not tell where it was taken, while it sends', async () => {
  const send = jest.fn(async (path: string) => mockFiles.get(path));
  expect(await withoutLocation('/tmp/a.jpg', send)).toBe(SILENT);
  send.mockRejectedValueOnce(new Error('lost'));
  await expect(withoutLocation('/tmp/a.jpg', send)).rejects.toThrow('lost');
  expect([...mockFiles]).toEqual([
    ['file:///tmp/a.jpg', TELLING],
    ['file:///tmp/b.jpg', 'nothing'],
  ]);
  await withoutLocation('/tmp/b.jpg', send);
  expect(send).toHaveBeenLastCalledWith('/tmp/b.jpg');
});

test('copies that an ended application has left go with the next start', () => {
  mockFiles.set('file:///cache/beingSent/1', SILENT);
  jest.isolateModules(() => require('./filePart'));
  expect([...mockFiles.keys()]).toEqual(['file:///tmp/a.jpg', 'file:///tmp/b.jpg']);
});
