import { numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';

export interface Currency {
  /** Currency code, such as "THB". */
  code: string;
  name: string;
  /** Code of the country for which the currency was chosen, such as "th". */
  flagCode?: string;
}

export const RUPEE: Currency = { code: 'INR', name: 'Indian Rupee', flagCode: 'in' };

/** Returns true for currencies other than the rupee. Rupees need no conversion and no foreign exchange fee. */
export const isForeign = (code: string | undefined): code is string => Boolean(code) && code !== RUPEE.code;

export interface Country {
  id?: string | number;
  name: string;
  /** Name in the backend's list, by which customers search for the country. */
  listedAs: string;
  /** Country code, such as "TH". */
  code?: string;
  /** First currency of the country. Undefined if the backend sent no name for it; the currency can't be chosen then. */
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

/** Parses the countries in a response, which are listed by name. */
export function countriesIn(answer: unknown): Country[] {
  const byName = objectAt('', answer);
  return readList(byName && Object.entries(byName), ([name, record]) => countryOf(name, record));
}

export const forexCountries = createQuery({
  request: () => new VynTripsApiService(API_URLS.forexCountries, { validator: countriesIn }).sendRequest(),
});
