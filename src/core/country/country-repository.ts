import { countryTable } from './country-table.ts';

export interface CountryInfo {
  phoneCode: string;
  /** The ISO 3166-1 codes, in lower case. */
  alpha2: string;
  alpha3: string;
  /** In English. */
  name: string;
}

const brazil: CountryInfo = { phoneCode: '55', alpha2: 'br', alpha3: 'bra', name: 'Brazil' };

/** Each country is one object, so that a set of them has no doubles. */
const countries = countryTable.split(';').map((row): CountryInfo => {
  const [phoneCode = '', alpha2 = '', alpha3 = '', ...name] = row.trim().split(' ');
  return alpha2 === brazil.alpha2 ? brazil : { phoneCode, alpha2, alpha3, name: name.join(' ') };
});

const by = (field: 'alpha2' | 'alpha3') => (code: string | null | undefined) => {
  const wanted = code?.trim().toLowerCase();
  return countries.find((country) => country[field] === wanted) ?? brazil;
};

/** The built-in countries. A code that is absent or unknown gives Brazil. */
export const CountryRepository = {
  getCountryByCodeIso3166A2: by('alpha2'),
  getCountryByCodeIso3166A3: by('alpha3'),
};
