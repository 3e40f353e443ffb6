import { translations } from '../services/translations';
import './composition';
import './keyPresses';
import './mouseStrips';
import './scrollKeys';

// Screen readers choose their voice by the page's language, and browsers whether they offer to translate.
translations.on('languageChanged', (language) => {
  document.documentElement.lang = language;
});
