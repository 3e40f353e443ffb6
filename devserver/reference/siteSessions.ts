import { randomUUID } from 'node:crypto';
import { collection } from '../records';

interface SiteSession {
  id: string;
  /** The site's terms were shown. */
  hasAgreed?: boolean;
}

/** The institution's account at the clinical reference. Its password breaks when a form does not encode it. */
export const SITE_ACCOUNT = { userName: 'lakeside-library', password: 'R&f=1+2%' };
const COOKIE = 'reference_session';

const sessions = collection<SiteSession>('reference-session');

/** Returns the cookie of a new session. Without `isValid` the session is not stored, so the site does not accept it. */
export function openSiteSession(host: string, isValid = true) {
  const id = randomUUID();
  if (isValid) sessions.put(id, { id });
  // Browsers accept a `Secure` cookie only over HTTPS or from their own machine.
  const isSafe = /^https:|^http:\/\/(localhost|127\.)/.test(host);
  return `${COOKIE}=${id}; Path=/;${isSafe ? ' Secure;' : ''} SameSite=None`;
}

export const siteSessionOf = (cookies = '') => sessions.get(new RegExp(`${COOKIE}=([\\w-]+)`).exec(cookies)?.[1]);

/** Whether the site's terms are still to be shown; they are shown once. */
export function mustAgree({ id, hasAgreed }: SiteSession) {
  if (!hasAgreed) sessions.change(id, { hasAgreed: true });
  return !hasAgreed;
}
