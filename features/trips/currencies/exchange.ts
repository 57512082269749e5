import { required } from '../../../core/errors/basicValidators';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { VynTripsApiService } from '../VynTripsApiService';

/** Amount in one currency that is converted into another currency. */
export interface Exchange {
  /** Amount as digits, such as "1000.50". */
  amount: string;
  from: string;
  to: string;
}

const queryOf = ({ amount, from, to }: Exchange) => ({
  network: 'VISA',
  amount,
  base: 'SOURCE',
  sourceCurrencyCode: from,
  destinationCurrencyCode: to,
  markUpRate: '',
});

/** Returns an amount from the response. A 0 counts as missing, because the backend sends 0 for unknown rates. */
const worthAt = (path: string, answer: unknown) => required(amountAt(path, answer) || undefined, path);

export interface Conversion {
  converted: number;
  /** Price of one unit of the foreign currency in rupees, for both directions of the conversion. */
  rate: number;
}

export const convert = (exchange: Exchange): Promise<Conversion> =>
  new VynTripsApiService(API_URLS.getConversionRate, {
    queryParams: queryOf(exchange),
    validator: (answer) => ({
      converted: worthAt('data.destinationAmountWithoutMarkup', answer),
      rate: worthAt('data.conversionRate', answer),
    }),
  }).sendRequest();

/** Foreign exchange fees that other cards would have charged for the payment. */
export interface ForexSaving {
  amountSavedUsingQuorvel: number;
}

export const askForexSaving = (exchange: Exchange): Promise<ForexSaving> =>
  new VynTripsApiService(API_URLS.forexCalculator, {
    queryParams: queryOf(exchange),
    validator: (answer) => ({
      amountSavedUsingQuorvel: required(
        amountAt('data.amountSavedUsingQuorvel', answer),
        'amountSavedUsingQuorvel',
      ),
    }),
  }).sendRequest();
