import { NETWORK_ERROR } from '../services/api/http';
import { strings } from '../services/translations';
import { signedFields } from '../services/uploads/signedFields';
import { createListeners } from '../utils/listeners';
import { ShownError } from '../utils/shownError';
import { appendFile, withoutLocation } from './filePart';

interface ClientSettings {
  maxRetryCount: number;
  /** Seconds without progress after which a try is given up. */
  timeoutIntervalForRequest: number;
  /** Seconds that an upload may take in all. */
  timeoutIntervalForResource: number;
}

interface UploadProgress {
  /** Under which the file is being stored. */
  key: string;
  /** Bytes since the last event of this file. */
  bytesSent: number;
  currentSize: number;
  totalSize: number;
}

let client: { credential: Parameters<typeof signedFields>[0]; endPoint: string; settings: ClientSettings };

const uploads = createListeners<[UploadProgress]>();

const addressOf = (bucket: string) =>
  /^https?:/.test(client.endPoint) ? `${client.endPoint}/${bucket}/` : `https://${bucket}.${client.endPoint}`;

/**
 * The credential expires by itself. An expiry by the phone's clock would make every upload fail on a phone whose clock
 * is behind.
 */
const NO_EXPIRATION = '2999-12-31T23:59:59.000Z';

/** The type under which a phone's file is stored, and handed out again. */
const CONTENT_TYPES: Record<string, string | undefined> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  wav: 'audio/wav',
};

/** The storage has refused the form, and would refuse it again. After any other error another try is worth it. */
export class StorageRefusal extends ShownError {}

const send = (address: string, form: FormData, onProgress: (currentSize: number, totalSize: number) => void) =>
  new Promise<void>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let silence: ReturnType<typeof setTimeout>;
    const end = setTimeout(() => request.abort(), client.settings.timeoutIntervalForResource * 1000);
    const giveUpAfterSilence = () => {
      clearTimeout(silence);
      silence = setTimeout(() => request.abort(), client.settings.timeoutIntervalForRequest * 1000);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      giveUpAfterSilence();
      onProgress(loaded, total);
    };
    request.onload = () => {
      if (request.status < 300) resolve();
      else if (request.status < 500) reject(new StorageRefusal(strings('common.image_upload_error')));
      else reject(new ShownError(strings('common.image_upload_error')));
    };
    request.onerror = () => reject(new ShownError(NETWORK_ERROR));
    request.onabort = request.onerror;
    request.onloadend = () => {
      clearTimeout(silence);
      clearTimeout(end);
    };
    request.open('POST', address);
    request.send(form);
    giveUpAfterSilence();
  });

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The client of the object storage, to which files go without passing the server. */
export const objectStorage = {
  /** Later uploads use this credential. */
  initWithSecurityToken(
    SecurityToken: string,
    AccessKeyId: string,
    AccessKeySecret: string,
    endPoint: string,
    settings: ClientSettings,
  ) {
    client = { credential: { SecurityToken, AccessKeyId, AccessKeySecret }, endPoint, settings };
  },

  async asyncUpload(bucket: string, key: string, path: string) {
    const { credential, settings } = client;
    const form = new FormData();
    const fields = signedFields({ ...credential, Expiration: NO_EXPIRATION }, key);
    Object.entries(fields).forEach(([field, value]) => form.append(field, value));
    const name = key.slice(key.lastIndexOf('/') + 1);
    const type = CONTENT_TYPES[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';

    let sent = 0;
    const report = (currentSize: number, totalSize: number) => {
      // A second try starts again from nothing, which nobody needs to see.
      if (currentSize <= sent) return;
      const progress = { key, bytesSent: currentSize - sent, currentSize, totalSize };
      sent = currentSize;
      uploads.tell(progress);
    };
    return withoutLocation(path, async (file) => {
      await appendFile(form, 'file', { path: file, name, type });
      for (let retries = 0; ; retries++) {
        try {
          return await send(addressOf(bucket), form, report);
        } catch (error) {
          if (error instanceof StorageRefusal || retries === settings.maxRetryCount) throw error;
          await pause(200 * 2 ** retries);
        }
      }
    });
  },

  /** Each file that is uploaded reports its own progress. */
  addListener: (_event: 'uploadProgress', listener: (progress: UploadProgress) => void) => ({
    remove: uploads.follow(listener),
  }),
};
