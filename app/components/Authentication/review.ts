import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { DeclineReasonEnums, VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { RejectReason } from '../../state/profile/userProfile';

const { Tentative, UnVerified, Registered, PendingVerify, Verified, Failed } = VerifyStatusEnums;

/** Papers can be handed in before a review and after a declined one. */
const OPEN: readonly unknown[] = [Registered, Tentative, UnVerified];
export const isOpenForPapers = (status: string | undefined) => OPEN.includes(status);

/** After a review was declined, the profile may still hold another status. */
export const reviewStatus = (status: string | undefined, reason: RejectReason | undefined) =>
  reason?.DeclineReason ? Failed : status;

/** The step of the progress display that belongs to a status. */
export const getProgressIndex = (status: string | undefined) =>
  status === PendingVerify ? 1 : status === Verified ? 2 : 0;

/** Why a review was declined. The reason "other" is told by its note. */
export function getVerifyReasonText({ DeclineReason, Note = '' }: RejectReason = {}, language: Language) {
  const text = inEitherLanguage(DeclineReason?.DisplayText, language);
  return text === DeclineReasonEnums.Other[language] ? Note : text;
}
