import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { Choice } from '../../state/lookups/sceneParams';

/** What a picker calls a record. */
export const choiceText = (choice: Partial<Choice> | null | undefined, language: Language) =>
  inEitherLanguage(choice?.DisplayText ?? choice?.Name ?? choice, language);
