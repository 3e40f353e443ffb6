import { useSyncExternalStore } from 'react';
import { getLanguage, translations } from '../services/translations';

const subscribe = (listener: () => void) => translations.on('languageChanged', listener);

/** The interface language. A component that asks for it renders again when the member chooses another. */
export const useLanguage = () => useSyncExternalStore(subscribe, getLanguage, getLanguage);
