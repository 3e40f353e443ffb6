/*
 * Parses the text tables of countries and states once, when the module loads, and answers lookups
 * from the result. A line that lacks either language therefore throws at import, not at the first
 * request. The entry functions strip the nested cities, which are handed out only by the city
 * lookup.
 */
import type { CityEntry } from '../../app/state/lookups/actions';
import { placesOf } from './placeTable';
import { chineseProvinces } from './samples/china';
import { countryTable } from './samples/countries';
import { australianStates, canadianProvinces } from './samples/otherStates';
import { americanStates } from './samples/usa';

/**
 * The keys must equal the codes in the country table, because HasState is found by looking a
 * country's code up here.
 */
const statesOf: Record<string, ReturnType<typeof placesOf> | undefined> = {
  CN: placesOf(chineseProvinces),
  US: placesOf(americanStates),
  AU: placesOf(australianStates),
  CA: placesOf(canadianProvinces),
};
const countries = placesOf(countryTable);

export const countryEntries = () =>
  countries.map(({ cities: _cities, ...country }) => ({ ...country, HasState: Boolean(statesOf[country.Code]) }));

export const stateEntries = (countryCode: string) =>
  (statesOf[countryCode] ?? []).map(({ cities: _cities, ...state }) => state);

/** The cities of a state or, without one, of a country that has none. */
export function cityEntries(countryCode: string, stateCode?: string): CityEntry[] {
  // An empty state code counts as none. US with "new-york" searches the American states, and FR
  // alone searches the countries and gives Paris, Lyon and so on. An unknown code gives an empty
  // list.
  const places = stateCode ? statesOf[countryCode] : countries;
  return places?.find(({ Code }) => Code === (stateCode || countryCode))?.cities ?? [];
}
