import AsyncStorage from '@react-native-async-storage/async-storage';
import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { NETWORK_ERROR, RequestError } from '../../services/api/http';
import { session } from '../../services/session';
import { LANGUAGE_KEY, translations } from '../../services/translations';
import { getOpportunities } from '../opportunity/actions';
import { action, every, latest } from '../requests';
import type { RootState } from '../rootReducer';
import { getToken } from '../accounts/selectors';
import { CHANGE_LANGUAGE, CREATE_OPPORTUNITY, UPDATE_NETWORK } from './actions';

const getAskedOpportunities = ({ opportunity }: RootState) => opportunity.askedOpportunities;

const fetchTexts = (language: string) =>
  translations.fetchTexts(language).catch(() => {
    throw new RequestError(NETWORK_ERROR);
  });

export const settingsWorkers = [
  latest(CHANGE_LANGUAGE, function* ({ language }) {
    // Fails here if the texts of the language cannot be fetched, so that nothing switches to it.
    yield* call(fetchTexts, language);
    if (yield* select(getToken)) yield* call(api.updateMyAppLanguage, { AppLanguage: language });
    yield* call(AsyncStorage.setItem, LANGUAGE_KEY, language);
    yield* call(translations.changeLanguage, language);
    return { language };
  }),

  latest(UPDATE_NETWORK, function* ({ isConnected, isInternetReachable, connType }) {
    Object.assign(session.user, { isConnected, isInternetReachable, connType });
    return { isConnected };
  }),

  /** For members who post for an institution of their own. Whoever dispatches it closes the editor. */
  every(CREATE_OPPORTUNITY, function* ({ opportunity }) {
    const data = yield* call(api.createOpportunity, opportunity);
    yield* put(action(CREATE_OPPORTUNITY.SUCCESS, { data, Publish: opportunity.Publish }));
    yield* put(getOpportunities({ ...(yield* select(getAskedOpportunities)), skip: 0 }));
  }),
];
