import type { Account } from './accounts';
import { type MemberAsker, Refusal } from '../handlers';

/** The member who does something. Visitors only look around. */
export function acting({ account }: MemberAsker) {
  if (account.profile.IsVisitor) throw new Refusal('Please sign in to take part.', '请先登录。');
  return account;
}

export const mayDo = ({ profile }: Account, permission: string) =>
  Boolean(profile.UserContext?.PermissionsHash?.[permission]);
