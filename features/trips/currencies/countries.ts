import { numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';

export interface Currency {
  /** "THB" */
  code: string;
  name: string;
  /** Of the country that it was chosen for: "th". */
  flagCode?: string;
}

export const RUPEE: Currency = { code: 'INR', name: 'Indian Rupee', flagCode: 'in' };

/** Where the rupee is paid with there is nothing to convert, and no fee to save. */
export const isForeign = (code: string | undefined): code is string => Boolean(code) && code !== RUPEE.code;

export interface Country {
  id?: string | number;
  name: string;
  /** The name by which its list has it, and people look for it. */
  listedAs: string;
  /** "TH" */
  code?: string;
  /** The first of those that it has; one that nobody names can't be chosen. */
  currency?: Currency;
}

function countryOf(listedAs: string, record: unknown): Country | undefined {
  const name = stringAt('name', record);
  if (!name) return undefined;
  const code = stringAt('code', record);
  const first = objectsAt('currencies', record)?.[0];
  const [currencyCode, currencyName] = [stringAt('code', first), stringAt('name', first)];
  return {
    id: numberAt('id', record) ?? stringAt('id', record),
    name,
    listedAs,
    code,
    currency:
      currencyCode && currencyName
        ? { code: currencyCode, name: currencyName, flagCode: code?.toLowerCase() }
        : undefined,
  };
}

/** The countries of an answer that lists them by name. */
export function countriesIn(answer: unknown): Country[] {
  const byName = objectAt('', answer);
  return readList(byName && Object.entries(byName), ([name, record]) => countryOf(name, record));
}

export const forexCountries = createQuery({
  request: () => new VynTripsApiService(API_URLS.forexCountries, { validator: countriesIn }).sendRequest(),
});
