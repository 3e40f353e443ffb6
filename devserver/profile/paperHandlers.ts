import { randomUUID } from 'node:crypto';
import { VerifyServiceAuthStatus, VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { IdentityPapers, PracticePapers } from '../../app/state/profile/serverRequests';
import { accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { collection } from '../records';
import { askForReview } from './reviews';

interface StoredSignature {
  memberId: string;
  SignatureFile: string;
}
export const signatures = collection<StoredSignature>('signature');

const { Qualification, PracticLicense, TitleCertificate } = VerifyServiceAuthStatus;
const samplePapers = [Qualification, PracticLicense, TitleCertificate].flatMap((Type) => [
  { Type, Name: `${Type}-1.png` },
  { Type, Name: `${Type}-2.png` },
]);

const REQUIRED = ['QualificationFilenames', 'PracticLicenseFilenames', 'TitleCertificateFilenames'] as const;

function refuseWhileReviewed(status: string | undefined) {
  if (status === VerifyStatusEnums.PendingVerify)
    throw new Refusal('Your documents are in review already.', '您的资料正在审核中。');
}

function takeIdentityPapers({ fileNames }: IdentityPapers, asker: MemberAsker) {
  const member = acting(asker);
  refuseWhileReviewed(member.profile.Status);
  if (!fileNames?.length) throw new Refusal('Please upload your identity card.', '请上传身份证照片。');
  accounts.change(member.id, {
    profile: { ...member.profile, Status: VerifyStatusEnums.PendingVerify },
    about: { ...member.about, CertFilenames: fileNames, LastRejectReason: {} },
  });
  askForReview(member.id, 'identity');
  return { FileName: fileNames };
}

/** The papers with which members prove who they are and that they may practise, and their signature. */
export const paperHandlers: Handlers = {
  uploadMyCertificate: takeIdentityPapers,
  uploadMyCertificateData: takeIdentityPapers,
  uploadServiceAuthData({ SignatureId: _signature, FrontViewFilenames = [], ...required }, asker) {
    const member = acting(asker);
    refuseWhileReviewed(member.about?.ServiceAuthStatus);
    if (REQUIRED.some((kind) => !required[kind]?.length))
      throw new Refusal('Please upload all required documents.', '请上传全部必填资料。');
    const papers: PracticePapers = { ...required, FrontViewFilenames };
    const ServiceAuthStatus = VerifyStatusEnums.PendingVerify;
    accounts.change(member.id, {
      about: { ...member.about, ...papers, ServiceAuthStatus, ServiceRejectReason: {} },
    });
    askForReview(member.id, 'practice');
    return papers;
  },
  getServiceAuthSampleImgs: () => ({ Files: samplePapers }),

  setSignature({ SignatureFile }, asker) {
    const member = acting(asker);
    if (!/^data:image\/(png|jpeg|svg\+xml);base64,/.test(SignatureFile ?? ''))
      throw new Refusal('This is no signature.', '签名图片无效。');
    const SignatureId = randomUUID();
    signatures.put(SignatureId, { memberId: member.id, SignatureFile });
    signatures.delete(member.about?.SignatureId ?? '');
    accounts.change(member.id, { about: { ...member.about, SignatureId } });
    return { SignatureFile, SignatureId };
  },
  /** Nobody sees the signature of somebody else. */
  getMySignature({ sId }, { account }) {
    const signature = signatures.get(sId);
    return signature?.memberId === account.id ? { SignatureFile: signature.SignatureFile, SignatureId: sId } : null;
  },
};
