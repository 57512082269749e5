import { numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';

export interface Currency {
  /** Currency code, such as "THB". */
  code: string;
  name: string;
  /**
   * Code of the country whose flag is shown beside the currency, in lower case, such as "th". If several countries have
   * this currency, it is the country that the customer has chosen.
   */
  flagCode?: string;
}

export const RUPEE: Currency = { code: 'INR', name: 'Indian Rupee', flagCode: 'in' };

/** Returns true for all currencies except the rupee. Rupees need no conversion and no foreign exchange fee. */
export const isForeign = (code: string | undefined): code is string => Boolean(code) && code !== RUPEE.code;

export interface Country {
  id?: string | number;
  name: string;
  /** Country's name in the backend's list. Customers search for the country by this name. */
  listedAs: string;
  /** Country code, such as "TH". */
  code?: string;
  /**
   * First currency of the country. If the backend sent no name or code for it, `currency` is undefined and the list of
   * currencies leaves out the country.
   */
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

/** Parses the backend's list of countries, which is an object with the countries' names as keys. */
export function countriesIn(answer: unknown): Country[] {
  const byName = objectAt('', answer);
  return readList(byName && Object.entries(byName), ([name, record]) => countryOf(name, record));
}

export const forexCountries = createQuery({
  request: () => new VynTripsApiService(API_URLS.forexCountries, { validator: countriesIn }).sendRequest(),
});
