import type { CityEntry } from '../../app/state/lookups/actions';

/** "New York 纽约州", or with a code of its own "FR France 法国". */
function place(text: string): CityEntry {
  const [, code, en, zh] = /^(?:([A-Z]{2}) )?(.+?) ([\u4e00-\u9fa5·]+)$/.exec(text.trim()) ?? [];
  if (!en) throw new Error(`Not a name in both languages: ${text}`);
  return { Code: code ?? en.toLowerCase().replace(/[^a-z]+/g, '-'), Name: { en, zh } };
}

/** Reads a table with one place a line, after a colon the cities in it. */
export const placesOf = (table: string) =>
  table
    .split('\n')
    .filter((line) => line.trim())
    .map((line) => {
      const [name, names] = line.split(':');
      const cities = names ? names.split(',').map(place) : [];
      return { ...place(name), HasCity: cities.length > 0, cities };
    });
