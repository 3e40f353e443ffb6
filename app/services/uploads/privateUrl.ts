import { api } from '../api';
import type { RequestError } from '../api/http';
import { config } from '../config';
import { consoleLogger } from '../consoleLogger';
import type { OssType } from '../constants/uploads';
import { OSS_FOLDER_MAP } from './folders';

/** A signed address of a private file, or the empty text when there is none to be had. */
export async function getPrivateUrl(kind: OssType, id: string, name: string) {
  try {
    const reply = await api.signatureUrl({
      fileName: `/${OSS_FOLDER_MAP[kind]}${id}/${name}`,
      bucket: config.ossPrivateBucket,
    });
    return reply.data;
  } catch (error) {
    consoleLogger.log('PrivateURL ERROR: ', (error as RequestError).status);
    return '';
  }
}
