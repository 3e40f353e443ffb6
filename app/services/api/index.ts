import { config } from '../config';
import { catchNetworkMessage } from '../errorReporting';
import { session } from '../session';
import { strings } from '../translations';
import { endpoints } from './endpoints';
import { setUpHttp } from './http';

setUpHttp({
  basePath: `${config.baseUrl}/mbl`,
  errorKey: 'error',
  getLanguage: () => session.user.language,
  getToken: () => session.auth.token || session.user.accessToken,
  failedCallBack: catchNetworkMessage,
  describeBadReply: () => strings('common.fetchError'),
});

/** The server: each of its operations by name. */
export const api = {
  ...endpoints,
  /** Whole addresses, for code that sends without the request helper. */
  mapping: {
    setInAppStatus: `${config.baseUrl}/mbl/Profile/SetInAppStatus`,
    getVersionStatus: `${config.baseUrl}/mbl/PubClient/CheckStatus`,
  },
};
