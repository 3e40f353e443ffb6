import { createHmac } from 'crypto';
import { objectStorage } from './objectStorage';

jest.mock('expo-file-system', () => ({
  Directory: jest.fn(),
  File: jest.fn(() => ({ bytes: async () => new Uint8Array() })),
  Paths: {},
}));
jest.mock('../services/session', () => ({ session: {} }));
jest.mock('../services/translations', () => ({ strings: (key: string) => key }));

/** Answers each upload with the next status of the list; 0 stands for a lost connection. */
const answers: number[] = [];
const sent: { address: string; form: FormData }[] = [];

class FakeRequest {
  upload: { onprogress?(event: { loaded: number; total: number }): void } = {};
  status = 0;
  address = '';
  onload?: () => void;
  onerror?: () => void;
  onloadend?: () => void;
  open(_method: string, address: string) {
    this.address = address;
  }
  send(form: FormData) {
    sent.push({ address: this.address, form });
    this.status = answers.shift() ?? 200;
    setTimeout(() => {
      [40, 100].forEach((loaded) => this.upload.onprogress?.({ loaded, total: 100 }));
      if (this.status) this.onload?.();
      else this.onerror?.();
      this.onloadend?.();
    });
  }
}

const settings = { maxRetryCount: 3, timeoutIntervalForRequest: 30, timeoutIntervalForResource: 86_400 };
const signInAt = (endPoint: string) => objectStorage.initWithSecurityToken('token', 'id', 'secret', endPoint, settings);

const { XMLHttpRequest: realRequest, FormData: realForm } = globalThis;
beforeEach(() => {
  globalThis.XMLHttpRequest = FakeRequest as unknown as typeof XMLHttpRequest;
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default;
  answers.length = 0;
  sent.length = 0;
  signInAt('http://localhost:8080/oss');
});
afterAll(() => {
  Object.assign(globalThis, { XMLHttpRequest: realRequest, FormData: realForm });
});

interface PhoneForm {
  getParts(): { fieldName: string; string?: string; uri?: string }[];
}
const partsOf = (form: unknown) =>
  Object.fromEntries((form as PhoneForm).getParts().map(({ fieldName, string, uri }) => [fieldName, string ?? uri]));

test('a file goes to its bucket in a signed form', async () => {
  await objectStorage.asyncUpload('pictures', 'static/img/chat/1/a.jpg', '/tmp/a.jpg');
  signInAt('oss.example.com');
  await objectStorage.asyncUpload('pictures', 'b.png', 'file:///tmp/b.png');
  expect(sent.map(({ address }) => address)).toEqual([
    'http://localhost:8080/oss/pictures/',
    'https://pictures.oss.example.com',
  ]);

  const { policy, signature, ...parts } = partsOf(sent[0].form) as Record<string, string>;
  expect(parts).toEqual({
    key: 'static/img/chat/1/a.jpg',
    OSSAccessKeyId: 'id',
    'x-oss-security-token': 'token',
    success_action_status: '200',
    file: 'file:///tmp/a.jpg',
  });
  expect(signature).toBe(createHmac('sha1', 'secret').update(policy).digest('base64'));
  expect(Date.parse(JSON.parse(atob(policy)).expiration)).toBeGreaterThan(Date.now());
});

test('a lost connection is tried again, a refusal is not', async () => {
  const progress: number[][] = [];
  const subscription = objectStorage.addListener('uploadProgress', ({ bytesSent, currentSize, totalSize }) => {
    progress.push([bytesSent, currentSize, totalSize]);
  });
  answers.push(0, 503, 200);
  await objectStorage.asyncUpload('pictures', 'a.jpg', '/tmp/a.jpg');
  subscription.remove();
  expect(sent).toHaveLength(3);
  expect(progress).toEqual([
    [40, 40, 100],
    [60, 100, 100],
  ]);

  answers.push(403);
  await expect(objectStorage.asyncUpload('pictures', 'a.jpg', '/tmp/a.jpg')).rejects.toThrow(
    'common.image_upload_error',
  );
  expect(sent).toHaveLength(4);

  answers.push(0, 0, 0, 0);
  await expect(objectStorage.asyncUpload('pictures', 'a.jpg', '/tmp/a.jpg')).rejects.toThrow('Network Error');
  expect(sent).toHaveLength(8);
});
