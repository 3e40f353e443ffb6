import { objectStorage, StorageRefusal } from '../../platform/objectStorage';
import { extensionOf, type PickedFile } from '../../utils/pickedFile';
import { timeUUID } from '../../utils/uuid';
import { onSignOut, untilSignOut } from '../../state/signOut';
import { api } from '../api';
import { config } from '../config';
import type { OssType } from '../constants/uploads';
import { session } from '../session';
import { getOssToken } from './credential';
import { type NamedFile, OSS_FOLDER_MAP } from './folders';

const CLIENT_SETTINGS = { maxRetryCount: 3, timeoutIntervalForRequest: 30, timeoutIntervalForResource: 86_400 };

async function fetchCredential() {
  const credential = await getOssToken(() => api.requestOssToken());
  if (!credential.isNewToken) return;
  session.setOSSToken(credential);
  const { SecurityToken, AccessKeyId, AccessKeySecret } = credential;
  objectStorage.initWithSecurityToken(SecurityToken, AccessKeyId, AccessKeySecret, config.ossEndPoint, CLIENT_SETTINGS);
}

let preparation: Promise<void> | undefined;
/** Uploads that start together need one credential only. */
const prepareStorage = () =>
  (preparation ??= fetchCredential().finally(() => {
    preparation = undefined;
  }));
onSignOut(() => {
  preparation = undefined;
});

/** What patients and members say and send in confidence is read through signed addresses only. */
const PRIVATE_FOLDERS = [OSS_FOLDER_MAP.Voice, OSS_FOLDER_MAP.MedicalRecord];
const bucketOf = (key: string) =>
  PRIVATE_FOLDERS.some((folder) => key.startsWith(folder)) ? config.ossPrivateBucket : config.ossBucket;

async function store(key: string, path: string) {
  const send = () => untilSignOut(objectStorage.asyncUpload(bucketOf(key), key, path));
  try {
    return await send();
  } catch (error) {
    session.ossToken = {};
    if (!(error instanceof StorageRefusal)) throw error;
    // The credential may have run out although the phone's clock gives it time.
    await prepareStorage();
    return send();
  }
}

/** Stores a file, by default under a new name, and beside it the full-size picture, if given. Its kind decides on folder and bucket. */
export async function uploadFile(
  file: PickedFile,
  kind: OssType,
  id: string,
  fullSize?: PickedFile,
  name = timeUUID(),
) {
  await prepareStorage();
  const ext = extensionOf(file);
  const key = `${OSS_FOLDER_MAP[kind]}${id}/${name}`;
  await Promise.all([store(`${key}.${ext}`, file.path), fullSize && store(`${key}_original.${ext}`, fullSize.path)]);
  return { id, name, ext };
}

/** Stores a picture under a fixed name, in place of the one that was there. */
export async function uploadSingleImage(file: PickedFile, kind: OssType, id: string) {
  await prepareStorage();
  await store(`${OSS_FOLDER_MAP[kind]}${id}.${extensionOf(file)}`, file.path);
  return 200;
}

/** Stores all pictures at once under the names of `getPictureFileNames`, and fails when one of them fails. */
export async function uploadMutipleImages(pictures: readonly Pick<NamedFile, 'path' | 'fileFullName'>[]) {
  await prepareStorage();
  return Promise.all(pictures.map(({ path, fileFullName }) => store(fileFullName, path)));
}

export { uploadFile as uploadPrivateFile, uploadMutipleImages as AppUploadMutipleImages };
