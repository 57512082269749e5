import { on, reply } from '../handlers';
import { countries, rateOf } from '../records/countries';

// What money is worth elsewhere, and what the card saves there.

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

/** What other cards add to a payment in another currency. */
const USUAL_FEE = 0.035;

on('forexCalculator', 'GET', ({ query }) => {
  const exchange = exchangeOf(query);
  if (!exchange) return reply(400);
  return {
    data: { amountSavedUsingQuorvel: toPlaces(exchange.amount * rateOf(exchange.from) * USUAL_FEE, 2) },
  };
});

on('forexCountries', 'GET', () => Object.fromEntries(countries.map((country) => [country.name, country])));
