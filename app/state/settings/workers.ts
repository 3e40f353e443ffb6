import AsyncStorage from '@react-native-async-storage/async-storage';
import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { NETWORK_ERROR, RequestError } from '../../services/api/http';
import { session } from '../../services/session';
import { LANGUAGE_KEY, translations } from '../../services/translations';
import { latest } from '../requests';
import { getToken } from '../accounts/selectors';
import { CHANGE_LANGUAGE, UPDATE_NETWORK } from './actions';

const fetchTexts = (language: string) =>
  translations.fetchTexts(language).catch(() => {
    throw new RequestError(NETWORK_ERROR);
  });

/** On a full phone the language is not saved, and lasts until the application ends. */
const save = (language: string) => AsyncStorage.setItem(LANGUAGE_KEY, language).catch(() => undefined);

export const settingsWorkers = [
  latest(CHANGE_LANGUAGE, function* ({ language }) {
    // Fails here if the texts of the language cannot be fetched, so that nothing switches to it.
    yield* call(fetchTexts, language);
    if (yield* select(getToken)) yield* call(api.updateMyAppLanguage, { AppLanguage: language });
    yield* call(save, language);
    yield* call(translations.changeLanguage, language);
    return { language };
  }),

  latest(UPDATE_NETWORK, function* ({ isConnected, isInternetReachable, connType }) {
    Object.assign(session.user, { isConnected, isInternetReachable, connType });
    return { isConnected };
  }),
];
