import { translations } from '../../services/translations';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { CHANGE_LANGUAGE, UPDATE_NETWORK, UPTODATE_DISMISS_KEYBOARD } from './actions';

interface SettingsState {
  language?: string;
  isConnected: boolean;
  needDismissKeyboard: boolean;
  error?: unknown;
}

const initialState: SettingsState = { language: translations.language, isConnected: true, needDismissKeyboard: false };

export const settings = createReducer<SettingsState>(initialState, [
  on(CHANGE_LANGUAGE.SUCCESS, (state, { language }) => {
    state.language = language;
  }),
  on(UPDATE_NETWORK.SUCCESS, (state, { isConnected }) => {
    state.isConnected = isConnected;
  }),
  keepError([CHANGE_LANGUAGE, UPDATE_NETWORK]),
  on(UPTODATE_DISMISS_KEYBOARD, (state) => {
    state.needDismissKeyboard = !state.needDismissKeyboard;
  }),
]);
