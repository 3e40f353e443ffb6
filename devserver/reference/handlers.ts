import type { Account } from '../accounts/accounts';
import { type Handlers, Refusal } from '../handlers';
import { beginReading, countReading, endReading } from '../learning/readingTime';
import { openSiteSession, SITE_ACCOUNT } from './siteSessions';

/** The institution of this member has not paid for the year: the site takes no session of theirs. */
const EXPIRED = 'gu-mingzhe';

const siteReply = (isExpired: boolean) => {
  const data = { isExpired, expirationDate: isExpired ? 'March 5, 2026' : 'March 5, 2036' };
  return JSON.stringify({ assetList: [{ assetKey: { assetId: 'sessionManagerInfo' }, data }] });
};

function demandReference({ profile }: Account) {
  if (!profile.UserContext?.UptodateEnabled)
    throw new Refusal('Your institution has no access to the clinical reference.', '您所在的机构未开通临床参考。');
}

export const referenceHandlers: Handlers = {
  getUptodateSessionCredentialNew(_params, { account, host }) {
    demandReference(account);
    const isExpired = account.id === EXPIRED;
    return {
      cookie: [openSiteSession(host, !isExpired)],
      bodyData: siteReply(isExpired),
      UpdUserName: SITE_ACCOUNT.userName,
      UpdPassword: SITE_ACCOUNT.password,
    };
  },
  createUptodateLoginMethodLog: () => undefined,
  checkIn: (_period, { account }) => beginReading(account.id),
  checkOut: (_period, { account }) => endReading(account.id),
  readUtd: (_page, { account }) => countReading(account.id, { reads: 1 }),
  getPendingReminders: () => [],
};
