import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DiagnosisTag, MedicineLine } from './prescriptionRecords';

/** How a prescription is summed up, on its card in the chat too. */
type Language = 'en' | 'zh';
export const diagnosisText = (diagnosis: readonly DiagnosisTag[] | undefined, language: Language) =>
  Array.isArray(diagnosis) ? diagnosis.map(({ TagName }) => inEitherLanguage(TagName, language)).join('、') : '';
export const medicinesText = (medicines: readonly MedicineLine[], language: Language) =>
  medicines
    .map(({ MedicineName, Specification }) => `${inEitherLanguage(MedicineName, language)} ${Specification}`)
    .join(' ');
