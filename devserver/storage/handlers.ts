import { storageHostOf } from '../../app/utils/storageHost';
import { speechToken } from '../chat/speech';
import type { Handlers } from '../handlers';
import { issueCredential, signedAddress } from './objects';

export const storageHandlers: Handlers = {
  requestOssToken: () => issueCredential(),
  requestBaiduToken: () => ({ token: speechToken }),
  signatureUrl: ({ fileName, bucket }, { host }) => ({ data: storageHostOf(host) + signedAddress(bucket, fileName) }),
};
