import { on, reply } from '../handlers';
import { countries, rateOf } from '../records/countries';

// Simulates the backend endpoints for exchange rates, and for the amount that customers save by paying abroad with this
// card.

interface Exchange {
  amount: number;
  from: string;
  to: string;
}

function exchangeOf(query: URLSearchParams): Exchange | undefined {
  const amount = Number(query.get('amount'));
  const [from, to] = [query.get('sourceCurrencyCode') ?? '', query.get('destinationCurrencyCode') ?? ''];
  const isKnown = [from, to].every((code) => /^[A-Z]{3}$/.test(code));
  return amount > 0 && isKnown ? { amount, from, to } : undefined;
}

const toPlaces = (amount: number, places: number) => Number(amount.toFixed(places));

on('getConversionRate', 'GET', ({ query }) => {
  const exchange = exchangeOf(query);
  if (!exchange) return reply(400);
  const { amount, from, to } = exchange;
  return {
    data: {
      destinationAmountWithoutMarkup: toPlaces((amount * rateOf(from)) / rateOf(to), 4),
      conversionRate: rateOf(from === 'INR' ? to : from),
    },
  };
});

/** Fee that other cards usually charge for payments in a foreign currency, as a share of the amount. */
const USUAL_FEE = 0.035;

on('forexCalculator', 'GET', ({ query }) => {
  const exchange = exchangeOf(query);
  if (!exchange) return reply(400);
  return {
    data: { amountSavedUsingQuorvel: toPlaces(exchange.amount * rateOf(exchange.from) * USUAL_FEE, 2) },
  };
});

on('forexCountries', 'GET', () => Object.fromEntries(countries.map((country) => [country.name, country])));
