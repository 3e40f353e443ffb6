import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { appendFile } from './filePart';

jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ bytes: async () => new TextEncoder().encode(`content of ${uri}`) })),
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
