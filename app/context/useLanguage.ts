import { useSyncExternalStore } from 'react';
import type { Language } from '../services/constants/locale';
import { getLanguage, translations } from '../services/translations';

const subscribe = (listener: () => void) => translations.on('languageChanged', listener);

/** The interface language. A component that asks for it renders again when the member chooses another. */
export const useLanguage = (): Language => useSyncExternalStore(subscribe, getLanguage, getLanguage);
