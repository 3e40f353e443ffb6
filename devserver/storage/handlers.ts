import { storageHostOf } from '../../app/utils/storageHost';
import type { Account } from '../accounts/accounts';
import { sessionFor } from '../chat/sessions';
import { speechToken } from '../chat/speech';
import type { Handlers } from '../handlers';
import { patientFor, patients } from '../patients/patients';
import { issueCredential, signedAddress } from './objects';

/** Voice messages are for those in their chat, records for the patient's doctor. */
function refuseStrangers(account: Account, fileName: string) {
  const [kind, owner] = fileName.split('/').filter(Boolean);
  if (kind === 'audio') sessionFor(account, owner);
  else patientFor(account, patients.find(({ PatientId, UserId }) => [PatientId, UserId].includes(owner))?.PatientId);
}

export const storageHandlers: Handlers = {
  requestOssToken: () => issueCredential(),
  requestBaiduToken: () => ({ token: speechToken }),
  signatureUrl({ fileName, bucket }, { account, host }) {
    refuseStrangers(account, fileName);
    return { data: storageHostOf(host) + signedAddress(bucket, fileName) };
  },
};
