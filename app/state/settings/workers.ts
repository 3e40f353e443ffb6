import AsyncStorage from '@react-native-async-storage/async-storage';
import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { LANGUAGE_KEY, translations } from '../../services/translations';
import { latest } from '../requests';
import { getToken } from '../selectors';
import { CHANGE_LANGUAGE, UPDATE_NETWORK } from './actions';

export const settingsWorkers = [
  latest(CHANGE_LANGUAGE, function* ({ language }) {
    if (yield* select(getToken)) yield* call(api.updateMyAppLanguage, { AppLanguage: language });
    yield* call(AsyncStorage.setItem, LANGUAGE_KEY, language);
    session.setLanguage(language);
    yield* call(translations.changeLanguage, language);
    return { language };
  }),

  latest(UPDATE_NETWORK, function* ({ isConnected, isInternetReachable, connType }) {
    Object.assign(session.user, { isConnected, isInternetReachable, connType });
    return { isConnected };
  }),
];
