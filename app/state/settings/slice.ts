import { translations } from '../../services/translations';
import { createReducer, on } from '../requests';
import { CHANGE_LANGUAGE, UPDATE_NETWORK } from './actions';

interface SettingsState {
  language?: string;
  isConnected: boolean;
}

const initialState: SettingsState = { language: translations.language, isConnected: true };

export const settings = createReducer<SettingsState>(initialState, [
  on(CHANGE_LANGUAGE.SUCCESS, (state, { language }) => {
    state.language = language;
  }),
  on(UPDATE_NETWORK.SUCCESS, (state, { isConnected }) => {
    state.isConnected = isConnected;
  }),
]);
