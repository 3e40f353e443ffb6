import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import type { LoginResult } from '../../app/state/accounts/loginResult';
import type { About } from '../people/members';
import { collection } from '../records';

/** An account as the server keeps it. What the member sees of it is `profile`; the password is only kept as a hash. */
export interface Account {
  id: string;
  profile: Omit<LoginResult, 'UserToken'>;
  passwordHash?: string;
  phone?: string;
  email?: string;
  about?: About;
  /** The accounts of outside services that lead here, such as "WeChat:" and an id. */
  outside: string[];
}

interface Session {
  token: string;
  accountId: string;
  since: string;
}

export const accounts = collection<Account>('account');
const sessions = collection<Session>('session');

const HASH_LENGTH = 32;

export function hashPassword(password: string) {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, HASH_LENGTH).toString('hex')}`;
}

export function isPassword(account: Account | undefined, password: string) {
  const [salt, hash] = account?.passwordHash?.split(':') ?? [];
  return Boolean(hash) && timingSafeEqual(Buffer.from(hash, 'hex'), scryptSync(password, salt, HASH_LENGTH));
}

export const findByName = (name: string) =>
  accounts.find(({ phone, email }) => phone === name || email?.toLowerCase() === name.toLowerCase());

interface NewAccount {
  id?: string;
  phone?: string;
  email?: string;
  password?: string;
  outside?: string[];
  country?: string;
  isVisitor?: boolean;
}

/** Newcomers have no name yet. The end of their number tells them apart. */
function nameOfNewcomer(number: string) {
  const ending = number.slice(-4);
  return { FullName: `Member ${ending}`, DisplayName: { en: `Member ${ending}`, zh: `用户${ending}` } };
}

export function createAccount({
  id = randomUUID(),
  phone,
  email,
  password,
  outside = [],
  country = 'China',
  isVisitor,
}: NewAccount) {
  return accounts.put(id, {
    id,
    phone,
    email,
    outside,
    passwordHash: password && hashPassword(password),
    profile: {
      UserName: phone ?? email ?? `${isVisitor ? 'visitor' : 'member'}-${id.slice(0, 8)}`,
      IsVisitor: isVisitor,
      RedirectName: '',
      AppCountry: country,
      kqvId: id,
      Status: email && country === 'USA' ? 'Tentative' : 'UnVerified',
      IncompleteInfo: !isVisitor,
      UserPersonal: isVisitor ? {} : nameOfNewcomer(phone ?? id),
      UserContext: {
        CurrentGroupClassification: 'Public',
        CurrentGroupId: 'halvora',
        PermissionsHash: {},
        MemberIdInGroup: id,
      },
    },
  });
}

/** Signs an account in: the token is random and known to nobody else. */
export function signIn(account: Account): LoginResult {
  const token = randomBytes(32).toString('base64url');
  sessions.put(token, { token, accountId: account.id, since: new Date().toISOString() });
  return { ...account.profile, UserToken: token };
}

const endSessions = (id: string) =>
  sessions.filter(({ accountId }) => accountId === id).forEach(({ token }) => sessions.delete(token));

/** Nobody can sign in to a closed account. It is kept because the member's posts still show their author's name. */
export function closeAccount(account: Account) {
  accounts.put(account.id, { ...account, phone: undefined, email: undefined, passwordHash: undefined, outside: [] });
  endSessions(account.id);
}

/** A new password ends all that was signed in with the old one. */
export function signInAnew(account: Account, password: string) {
  endSessions(account.id);
  return signIn(accounts.change(account.id, { passwordHash: hashPassword(password) }) ?? account);
}

export const signOut = (token: string) => sessions.delete(token);
export const accountOf = (token: string | undefined) => accounts.get(sessions.get(token)?.accountId);
