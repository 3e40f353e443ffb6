import { institutions } from '../groups/institutions';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { positions } from '../people/departments';
import { matcher } from '../search/matching';
import { achievementLabels, educationTypes, mainDegrees, schoolDegrees } from './options';
import { cityEntries, countryEntries, stateEntries } from './places';

const TAKE = 20;

const institutionLookup =
  (kind: 'Hospital' | 'Education'): Handlers['getHospitals'] =>
  ({ st = '', ...paging }) => {
    const matches = matcher(st);
    const found = institutions.filter(({ BusinessType, summary }) => BusinessType === kind && matches(summary.Name));
    return pageOf(found, paging, TAKE).map(({ summary }) => ({ ...summary, Name: summary.Name ?? {} }));
  };

/** The reference lists from which forms let their fields be chosen. */
export const lookupHandlers: Handlers = {
  getHospitals: institutionLookup('Hospital'),
  getSchools: institutionLookup('Education'),
  getPositions: () => Object.values(positions),
  getTitleOptions: () => Object.values(positions),
  getChinaDegrees: () => schoolDegrees.china,
  getUSADegrees: () => schoolDegrees.usa,
  getChinaMainDegrees: () => mainDegrees.china,
  getUSAMainDegrees: () => mainDegrees.usa,
  getEduType: () => educationTypes,
  getAchievementLabel: () => achievementLabels,

  getAllCountries(paging) {
    const countries = countryEntries();
    return { Countries: pageOf(countries, paging, TAKE), Total: countries.length };
  },
  getStatesByCountryCode({ countryCode, ...paging }) {
    const states = stateEntries(countryCode);
    return { States: pageOf(states, paging, TAKE), Total: states.length };
  },
  getCities({ countryCode, stateCode, st = '', ...paging }) {
    const matches = matcher(st);
    const cities = cityEntries(countryCode, stateCode).filter(({ Name }) => !st.trim() || matches(Name));
    return { Cities: pageOf(cities, paging, TAKE), Total: cities.length };
  },
};
