import { required } from '../../../core/errors/basicValidators';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { VynTripsApiService } from '../VynTripsApiService';

export interface Exchange {
  /** Amount to convert, as a string without commas, such as "1000.50". */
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

/**
 * Returns an amount from the response. Throws if the amount is 0, because the backend sends 0 if it doesn't know the
 * exchange rate.
 */
const worthAt = (path: string, answer: unknown) => required(amountAt(path, answer) || undefined, path);

export interface Conversion {
  converted: number;
  /**
   * Value of one unit of the foreign currency in rupees, even if the customer converts rupees into the foreign
   * currency.
   */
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

/** Foreign exchange fees that the customer saves by paying with this card instead of another card. */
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
