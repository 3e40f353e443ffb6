import { Country, type Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';

/** A text, or a text for each language. */
type Name = unknown;

interface Picked {
  item?: unknown;
  /** The member typed the name of `item`. */
  userInput?: boolean;
  country?: Name;
  state?: Name;
  city?: Name;
  /** Several were picked; they are in `data`. */
  multiple?: boolean;
  data?: readonly { Name?: Name }[] | null;
}

/** What a picker hands back: a text, a list of records, or a record that says what was picked; empty for no choice. */
export type PickerResult = string | readonly { Name?: Name }[] | Picked | null;

/** The text that stands for a picker's result in a form row. */
export function pickedText(result: PickerResult | undefined, language: Language): string {
  if (typeof result === 'string') return result;
  const textOf = (name: Name) => inEitherLanguage(name, language);
  const namesOf = (records: readonly { Name?: Name }[]) => records.map(({ Name }) => textOf(Name)).join(', ');
  if (Array.isArray(result)) return namesOf(result);

  const { item, userInput, country, state, city, multiple, data } = (result ?? {}) as Picked;
  const record = item as { Name?: Name; DisplayText?: Name } | undefined;
  if (userInput) return String(record?.Name ?? '');
  if (country) {
    const place = inEitherLanguage(country, 'en') === Country.USA ? [city, state, country] : [country, state, city];
    return place.map(textOf).join(' ');
  }
  if (multiple) return namesOf(data ?? []);
  if (record?.DisplayText && typeof record.DisplayText === 'object') return textOf(record.DisplayText);
  return textOf(record?.Name ?? record);
}
