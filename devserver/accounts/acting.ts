import type { Account } from './accounts';
import { type MemberAsker, Refusal } from '../handlers';

/** The member who does something. Visitors only look around. */
export function acting({ account }: MemberAsker) {
  if (account.profile.IsVisitor) throw new Refusal('Please sign in to take part.', '请先登录。');
  return account;
}

/** A doctor with an open practice. Without one nothing new begins with patients, but what was begun goes on. */
export function practising(asker: MemberAsker) {
  const doctor = acting(asker);
  if (!doctor.profile.PatientCareEnabled) throw new Refusal('Your studio is not open.', '您的工作室未开通。');
  return doctor;
}

export const mayDo = ({ profile }: Account, permission: string) =>
  Boolean(profile.UserContext?.PermissionsHash?.[permission]);
