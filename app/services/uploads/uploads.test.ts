import { objectStorage, StorageRefusal } from '../../platform/objectStorage';
import { endMembersWork } from '../../state/signOut';
import { api } from '../api';
import { session } from '../session';
import { getPictureFileNames } from './folders';
import { aliYunOss } from './formUpload';
import { getPrivateUrl } from './privateUrl';
import { AppUploadMutipleImages, uploadFile, uploadPrivateFile, uploadSingleImage } from './uploadFiles';

jest.mock('../api', () => ({ api: { requestOssToken: jest.fn(), signatureUrl: jest.fn() } }));
jest.mock('../config', () => ({
  config: { ossBucket: 'public', ossPrivateBucket: 'private', ossEndPoint: 'end', ossPath: 'https://storage' },
}));
jest.mock('../consoleLogger', () => ({ consoleLogger: { log: jest.fn() } }));
jest.mock('../translations', () => ({ strings: (key: string) => key }));
jest.mock('../session', () => {
  const session = { auth: {}, ossToken: {}, setOSSToken: (token: object) => void (session.ossToken = { ...token }) };
  return { session };
});
jest.mock('../../platform/objectStorage', () => ({
  objectStorage: { initWithSecurityToken: jest.fn(), asyncUpload: jest.fn() },
  StorageRefusal: class extends Error {},
}));
jest.mock('../../utils/uuid', () => ({ timeUUID: () => 'uuid', generateUUID: () => 'random' }));

const upload = jest.mocked(objectStorage.asyncUpload);
const requestOssToken = jest.mocked(api.requestOssToken);
const keys = () => upload.mock.calls.map(([bucket, key]) => `${bucket}:${key}`);

beforeEach(() => {
  jest.clearAllMocks();
  session.ossToken = {};
  upload.mockResolvedValue(undefined);
  requestOssToken.mockImplementation(async () => ({
    AccessKeyId: 'id',
    AccessKeySecret: 'secret',
    SecurityToken: 'token',
    Expiration: new Date(Date.now() + 60_000).toISOString(),
  }));
});
afterEach(() => jest.useRealTimers());

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

test('files are stored under keys of their kind', async () => {
  const file = { path: 'file:///tmp/me.v2.png' };
  expect(await uploadFile(file, 'Chat', 's1')).toEqual({ id: 's1', name: 'uuid', ext: 'png' });
  await uploadPrivateFile({ path: 'blob:http://localhost:8080/1', mime: 'audio/wav' }, 'Voice', 's1');
  await uploadFile({ path: '/tmp/x-ray.jpg' }, 'MedicalRecord', 'p1', { path: '/tmp/large.jpg' });
  expect(await uploadSingleImage({ path: 'data:image/jpeg;base64,AA==' }, 'Avatar', 'u1')).toBe(200);
  expect(keys()).toEqual([
    'public:static/img/chat/s1/uuid.png',
    'private:audio/s1/uuid.wav',
    'private:patient/p1/uuid.jpg',
    'private:patient/p1/uuid_original.jpg',
    'public:static/img/users/u1.jpg',
  ]);
});

test('a credential serves until it expires or an upload fails, and a refused one is replaced at once', async () => {
  jest.useFakeTimers({ doNotFake: ['setTimeout'] });
  const file = { path: '/tmp/a.jpg' };
  await uploadSingleImage(file, 'Group', 'g');
  jest.setSystemTime(Date.now() + 59_000);
  await uploadSingleImage(file, 'Group', 'g');
  expect(requestOssToken).toHaveBeenCalledTimes(1);
  expect(objectStorage.initWithSecurityToken).toHaveBeenCalledTimes(1);
  jest.setSystemTime(Date.now() + 2_000);
  await uploadSingleImage(file, 'Group', 'g');
  expect(objectStorage.initWithSecurityToken).toHaveBeenCalledTimes(2);

  upload.mockRejectedValueOnce(new Error('refused'));
  await expect(uploadSingleImage(file, 'Group', 'g')).rejects.toThrow('refused');
  await uploadSingleImage(file, 'Group', 'g');
  expect(requestOssToken).toHaveBeenCalledTimes(3);

  upload.mockRejectedValueOnce(new StorageRefusal('run out'));
  await uploadSingleImage(file, 'Group', 'g');
  expect(requestOssToken).toHaveBeenCalledTimes(4);

  session.ossToken = {};
  requestOssToken.mockRejectedValueOnce(new Error('no credential'));
  await expect(uploadSingleImage(file, 'Group', 'g')).rejects.toThrow('no credential');
});

test('a picture is stored once its full size is, too', async () => {
  upload.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('lost'));
  const sent = uploadFile({ path: '/tmp/small.jpg' }, 'Chat', 's1', { path: '/tmp/large.png' });
  await expect(sent).rejects.toThrow('lost');
  expect(upload).toHaveBeenLastCalledWith('public', 'static/img/chat/s1/uuid_original.jpg', '/tmp/large.png');
});

test('certificates are only taken as stored when every picture is', async () => {
  const pictures = getPictureFileNames([{ path: '/tmp/a.jpg' }, { path: '/tmp/b.png' }], 'Cert', '2026-1-5/');
  expect(pictures.map(({ fileName }) => fileName)).toEqual(['uuid.jpg', 'uuid.png']);
  expect(getPictureFileNames(pictures, 'Feed')).toEqual(pictures);
  upload.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('lost'));
  await expect(AppUploadMutipleImages(pictures)).rejects.toThrow('lost');
  expect(keys()[0]).toBe('public:static/img/certificates/2026-1-5/uuid.jpg');
});

test('a form carries the file with the signed key, and tells what became of it', async () => {
  expect(() => aliYunOss.getInstance(null)).toThrow('failed to set config');
  const storage = aliYunOss.getInstance({ requestOssToken });
  expect(aliYunOss.getInstance(null)).toBe(storage);

  const send = jest.fn().mockImplementationOnce(({ success }) => success());
  expect(await storage.uploadFile('/tmp/x.ray.jpg', 'CareChat', 's1', send)).toEqual({
    id: 's1',
    name: 'random',
    ext: 'jpg',
  });
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({
      url: 'https://storage',
      filePath: '/tmp/x.ray.jpg',
      formData: expect.objectContaining({ key: 'static/img/carechat/s1/random.jpg', OSSAccessKeyId: 'id' }),
    }),
  );
  send.mockImplementationOnce(({ fail }) => fail({ errMsg: 'too large' }));
  await expect(storage.uploadFile('/tmp/a.jpg', 'CareChat', 's1', send)).rejects.toBe('too large');
});

test('a private address is signed by the server, or empty', async () => {
  const signatureUrl = jest.mocked(api.signatureUrl);
  signatureUrl.mockResolvedValueOnce({ data: 'https://signed' }).mockRejectedValueOnce(new Error('down'));
  expect(await getPrivateUrl('Voice', 's1', 'a.wav')).toBe('https://signed');
  expect(signatureUrl).toHaveBeenCalledWith({ fileName: '/audio/s1/a.wav', bucket: 'private' });
  expect(await getPrivateUrl('Voice', 's1', 'a.wav')).toBe('');
});

test('nothing follows an upload that a sign-out has overtaken, even when it is refused then', async () => {
  const ends: ((error?: Error) => void)[] = [];
  upload.mockImplementation(
    () => new Promise((resolve, reject) => ends.push((error) => (error ? reject(error) : resolve(undefined)))),
  );
  const followed = jest.fn();
  for (const path of ['/tmp/front.jpg', '/tmp/back.jpg'])
    void uploadSingleImage({ path }, 'Avatar', 'u1').then(followed, followed);
  await settle();
  endMembersWork();
  ends[0]();
  ends[1](new StorageRefusal());
  await settle();
  expect(followed).not.toHaveBeenCalled();
  expect(upload).toHaveBeenCalledTimes(2);
});
