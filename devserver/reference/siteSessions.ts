import { randomUUID } from 'node:crypto';
import { collection } from '../records';

interface SiteSession {
  id: string;
  /** The site's terms were shown. */
  hasAgreed?: boolean;
}

/** The institution's account at the clinical reference, with a password that forms like to spoil. */
export const SITE_ACCOUNT = { userName: 'lakeside-library', password: 'R&f=1+2%' };
const COOKIE = 'reference_session';

const sessions = collection<SiteSession>('reference-session');

/** Gives the cookie of a new session. Without `isValid` the site does not know it. */
export function openSiteSession(host: string, isValid = true) {
  const id = randomUUID();
  if (isValid) sessions.put(id, { id });
  // Browsers take the attribute from a safe host alone, and their own machine is one.
  const isSafe = /^https:|^http:\/\/(localhost|127\.)/.test(host);
  return `${COOKIE}=${id}; Path=/;${isSafe ? ' Secure;' : ''} SameSite=None`;
}

export const siteSessionOf = (cookies = '') => sessions.get(new RegExp(`${COOKIE}=([\\w-]+)`).exec(cookies)?.[1]);

/** Whether the site's terms are still to be shown; they are shown once. */
export function mustAgree({ id, hasAgreed }: SiteSession) {
  if (!hasAgreed) sessions.change(id, { hasAgreed: true });
  return !hasAgreed;
}
