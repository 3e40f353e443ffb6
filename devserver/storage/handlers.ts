import { storageHostOf } from '../../app/utils/storageHost';
import type { Handlers } from '../handlers';
import { issueCredential, signedAddress } from './objects';

export const storageHandlers: Handlers = {
  requestOssToken: () => issueCredential(),
  signatureUrl: ({ fileName, bucket }, { host }) => ({ data: storageHostOf(host) + signedAddress(bucket, fileName) }),
};
