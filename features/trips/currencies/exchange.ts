import { required } from '../../../core/errors/basicValidators';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { VynTripsApiService } from '../VynTripsApiService';

/** So much of one currency, in another one. */
export interface Exchange {
  /** As digits: "1000.50". */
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

/** Nothing is worth nothing: a 0 stands for what the backend doesn't know. */
const worthAt = (path: string, answer: unknown) => required(amountAt(path, answer) || undefined, path);

export interface Conversion {
  converted: number;
  /** Rupees for one unit of the other currency, whichever way it goes. */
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

/** What other cards would have charged for the payment, and this one doesn't. */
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
