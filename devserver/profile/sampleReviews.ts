import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { PracticePapers } from '../../app/state/profile/serverRequests';
import type { RejectReason } from '../../app/state/profile/userProfile';
import { accounts } from '../accounts/accounts';
import { drawSignature } from '../pictures/signatures';
import { signatures } from './paperHandlers';
import { BACK_IS_MISSING, PAGE_IS_MISSING } from './reviews';

const { Registered, PendingVerify, Verified, Failed } = VerifyStatusEnums;

type Missing = 'card' | 'back' | 'title' | 'papers';
interface Sample {
  identity: string;
  practice: string;
  missing?: Missing[];
  identityFault?: RejectReason;
  practiceFault?: RejectReason;
  hasSignature?: boolean;
}

/** Members in every state in which a reviewer can leave them. */
const samples: Record<string, Sample> = {
  'lin-yue': { identity: Verified, practice: Verified, hasSignature: true },
  // Who they are was proven along with the practice, or by the hospital.
  'chen-wei': { identity: Verified, practice: Verified, missing: ['card'] },
  'tang-xiaoyu': { identity: PendingVerify, practice: PendingVerify, hasSignature: true },
  'xu-jiahe': { identity: Verified, practice: PendingVerify, missing: ['title'] },
  'he-zhiyuan': { identity: Verified, practice: Failed, practiceFault: PAGE_IS_MISSING, hasSignature: true },
  'fang-qing': { identity: Failed, practice: Registered, missing: ['back', 'papers'], identityFault: BACK_IS_MISSING },
  'jiang-hao': { identity: Registered, practice: Registered, missing: ['card', 'papers'] },
};

const DAY = '2026-3-9';
const pages = (id: string, kind: string) => [1, 2].map((page) => `${DAY}/${id}-${kind}-${page}.png`);

function cardOf(id: string, missing: Missing[]) {
  const sides = missing.includes('back') ? ['front'] : ['front', 'back'];
  return missing.includes('card') ? [] : sides.map((side) => `${DAY}/${id}-identity-${side}.png`);
}

function papersOf(id: string, missing: Missing[]): PracticePapers {
  if (missing.includes('papers')) return {};
  return {
    QualificationFilenames: pages(id, 'qualification'),
    PracticLicenseFilenames: pages(id, 'license'),
    TitleCertificateFilenames: missing.includes('title') ? [] : pages(id, 'title').slice(0, 1),
  };
}

function sign(memberId: string) {
  const SignatureId = `${memberId}-signature`;
  const drawing = Buffer.from(drawSignature(memberId)).toString('base64');
  signatures.put(SignatureId, { memberId, SignatureFile: `data:image/svg+xml;base64,${drawing}` });
  return { SignatureId };
}

export function addSampleReviews() {
  for (const [id, sample] of Object.entries(samples)) {
    const { identity, practice, missing = [], identityFault, practiceFault, hasSignature } = sample;
    const member = accounts.get(id);
    if (!member) continue;
    accounts.change(id, {
      profile: { ...member.profile, Status: identity, PatientCareEnabled: practice === Verified },
      about: {
        ...member.about,
        ServiceAuthStatus: practice,
        ...papersOf(id, missing),
        CertFilenames: cardOf(id, missing),
        LastRejectReason: identityFault ?? {},
        ServiceRejectReason: practiceFault ?? {},
        ...(hasSignature && sign(id)),
      },
    });
  }
}
