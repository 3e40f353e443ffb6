/*
 * Sets up the request helper when this module is loaded and puts the named operations together in
 * `api`. The helper is given functions instead of values, so language, token, connection and
 * member are read from the session when they are needed and follow a change of member without
 * another setup.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { otherWindows } from '../../platform/otherWindows';
import { entriesOf } from '../../utils/storedTexts';
import { config } from '../config';
import { ERROR_MESSAGE } from '../constants/errors';
import { catchNetworkMessage } from '../errorReporting';
import { session } from '../session';
import { strings } from '../translations';
import { endpoints } from './endpoints';
import { setUpHttp } from './http';
import { sendAs } from './operations';
import { refusedToken } from './refusedToken';

/**
 * The key contains the id of the present member and is built anew for each access, so the notes of
 * two members on one device do not mix.
 */
const unansweredEntry = () => `${entriesOf(session.auth.currentUserId)}unanswered`;

setUpHttp({
  basePath: `${config.baseUrl}/mbl`,
  errorKey: 'error',
  getLanguage: () => session.user.language,
  getToken: () => session.auth.token || session.user.accessToken,
  failedCallBack(status, url, statusText, message) {
    catchNetworkMessage(status, url, statusText, message);
    if (message === ERROR_MESSAGE.invalidUserToken) refusedToken.tell();
  },
  describeBadReply: () => strings('common.fetchError'),
  describeStillSending: () => strings('common.stillSending'),
  describeUnanswered: () => strings('common.unanswered'),
  isConnected: () => session.user.isConnected,
  // The state `inactive`, which iOS reports in the app switcher for instance, still counts as in
  // front.
  isInFront: () => AppState.currentState !== 'background',
  memory: {
    read: () => AsyncStorage.getItem(unansweredEntry()),
    write: (text) => AsyncStorage.setItem(unansweredEntry(), text),
    // The keys are compared when an entry is written, so what another window stores for a
    // different member is ignored.
    onWrittenElsewhere: (handle) => otherWindows.onStored((entry) => void (entry === unansweredEntry() && handle())),
  },
});

/** The server: each of its operations by name. */
export const api = {
  ...endpoints,
  /** Signs out a session that is no longer the present one. */
  endSession: (token: string) => sendAs(token, endpoints.logout),
  /** Whole addresses, for code that sends without the request helper. */
  mapping: {
    setInAppStatus: `${config.baseUrl}/mbl/Profile/SetInAppStatus`,
    getVersionStatus: `${config.baseUrl}/mbl/PubClient/CheckStatus`,
  },
};
