import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { appendFile } from './filePart';

const written: string[] = [];
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({
    uri: `${uri}/copy`,
    bytes: async () => new TextEncoder().encode(`content of ${uri}`),
    write: (bytes: Uint8Array) => void written.push(new TextDecoder().decode(bytes)),
  })),
  Paths: { cache: 'file:///cache' },
}));

test('both ways to send a form on a phone find the file', async () => {
  const PhoneForm = jest.requireActual('react-native/Libraries/Network/FormData').default;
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
    'filename="me.jpg"\r\ncontent-type: image/jpeg\r\n\r\ncontent of file:///tmp/a.jpg\r\n--border--',
  );
});

test('a picture that tells where it was taken is sent as a copy that does not', async () => {
  const PhoneForm = jest.requireActual('react-native/Libraries/Network/FormData').default;
  const form = new PhoneForm();
  await appendFile(form, 'file', { path: '/tmp/exif:GPSLatitude="31,13N"', name: 'a.jpg', type: 'image/jpeg' });
  expect(form.getParts()[0].uri).toBe('file:///cache/copy');
  expect(written).toEqual(['content of file:///tmp/exif:GPSLatitude="      "']);
});
