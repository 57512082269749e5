/*
 * Estimates what a trip costs and builds the records for planned trips, wishes and suggested
 * destinations. `budgetFor` does the calculation for all three: it combines flight and daily costs
 * with the travel style, splits them into categories and adds these up. Trips take their number of
 * days and their status from the dates, while wishes and suggestions get a number of days and use
 * the "REGULAR" style.
 */
import { type Country, countries, countryNamed, rateOf } from './countries';
import { daysFromNow } from './dates';

export type TripStyle = 'REGULAR' | 'LUXURY' | 'BUDGETED';

/**
 * Price of a return flight and costs of one day in each country, in rupees, for one person who travels in "REGULAR"
 * style.
 */
const costs: Readonly<Record<string, readonly [flight: number, day: number]>> = {
  NP: [12000, 3000],
  LK: [16000, 3500],
  TH: [22000, 4500],
  VN: [24000, 3500],
  AE: [20000, 9000],
  ID: [30000, 4500],
  SG: [26000, 10000],
  BT: [18000, 8000],
  GE: [32000, 5000],
  MV: [28000, 14000],
  JP: [48000, 11000],
  GB: [56000, 14000],
  CH: [62000, 19000],
};
/**
 * A country without an entry, such as India as the source of a trip, gets an undefined
 * description.
 */
const descriptions: Readonly<Record<string, string>> = {
  NP: 'Peaks, prayer flags and long walks',
  LK: 'Tea hills and slow trains to the sea',
  TH: 'Islands, temples and night markets',
  VN: 'Lanterns, rivers and the best of soups',
  AE: 'The desert in the morning, the skyline at night',
  ID: 'Rice terraces and waves for everyone',
  SG: 'Gardens between towers',
  GE: 'Mountain villages and very old wine',
  MV: 'Blue above, blue below',
  JP: 'Quiet gardens, fast trains',
  GB: 'Museums, moors and afternoon tea',
  CH: 'Lakes and passes, always on time',
};
/**
 * Flight and daily costs for countries that are in neither `costs` nor `unknown`.
 */
const OTHERWISE = [50000, 9000] as const;
/** Countries for which the backend can't estimate a budget, to test this case. */
const unknown = ['AQ', 'GL'];
/**
 * Applies to the daily costs. Flights only become more expensive for "LUXURY", and "BUDGETED"
 * travellers pay the full fare.
 */
const factors: Record<TripStyle, number> = { REGULAR: 1, LUXURY: 2.8, BUDGETED: 0.55 };

/**
 * Shares of the daily costs, without flights. They add up to 1, so the `extras` come on top: for
 * Japan, the total is 1.07.
 */
const shares = { Stay: 0.4, Food: 0.2, 'Local travel': 0.12, Activities: 0.16, Shopping: 0.12 };
/** Budget categories that only some countries have, as a share of the budget. */
const extras: Readonly<Record<string, Record<string, number>>> = {
  JP: { 'Rail pass': 0.05, Insurance: 0.02 },
};

const rounded = (amount: number) => Math.round(amount / 100) * 100;

/** Returns the estimated budget of a trip. Undefined if the backend can't estimate a budget for the country. */
export function budgetFor(country: Country, travellers: number, days: number, style: TripStyle) {
  // Must come before the lookup in `costs`, where `OTHERWISE` would produce an estimate for these
  // countries too.
  if (unknown.includes(country.code)) return undefined;
  const [flight, day] = costs[country.code] ?? OTHERWISE;
  const currency = country.currencies[0]?.code ?? 'USD';
  // Converts the rounded rupees, not the exact ones, so that both amounts of a category agree.
  const part = (categoryName: string, rupees: number) => ({
    categoryName,
    amount: rounded(rupees),
    amountInForeignCurrency: Math.round((rounded(rupees) / rateOf(currency)) * 100) / 100,
  });
  // For two people and 7 regular days in Japan: 11,000 × 7 × 2 = 154,000. Stay is then 61,600, and
  // flights add 96,000.
  const spent = day * days * travellers * factors[style];
  const limits = [
    part('Flights', flight * travellers * (style === 'LUXURY' ? factors.LUXURY : 1)),
    ...Object.entries({ ...shares, ...extras[country.code] }).map(([name, share]) =>
      part(name, spent * share),
    ),
  ];
  // Adds the rounded amounts, so the total always matches the listed categories. In the example
  // for Japan, it is 260,800, although the exact costs are 260,780.
  const masterLimitAmount = limits.reduce((sum, { amount }) => sum + amount, 0);
  return {
    style,
    masterLimitAmount,
    masterLimitAmountInForeignCurrency: Math.round((masterLimitAmount / rateOf(currency)) * 100) / 100,
    destinationCurrencyCode: currency,
    limits,
  };
}

const locationOf = ({ id, name, code }: Country) => ({ id, name, code, description: descriptions[code] });

/** Returns the destinations that the backend suggests, cheapest first. */
export const suggestedDestinations = () =>
  countries
    .filter(({ code }) => code in costs)
    .map((country) => ({
      destination: locationOf(country),
      masterLimitAmount: budgetFor(country, 2, 7, 'REGULAR')?.masterLimitAmount ?? 0,
      passengerCount: 2,
      dayCount: 7,
    }))
    .sort((a, b) => a.masterLimitAmount - b.masterLimitAmount);

interface TripDetails {
  id: string;
  country: Country;
  /**
   * Dates must have the form YYYY-MM-DD, because `statusOf` compares them as text.
   */
  startDate: string;
  endDate: string;
  passengerCount?: number;
  /**
   * Without a style, the trip gets no budget, even if `hasBudget` is true.
   */
  style?: TripStyle;
  hasBudget?: boolean;
}

/**
 * Counts both the first and the last day: from the 1st to the 7th is 6 + 1 = 7 days.
 */
const dayCountOf = ({ startDate, endDate }: Pick<TripDetails, 'startDate' | 'endDate'>) =>
  Math.round((Date.parse(endDate) - Date.parse(startDate)) / 86_400_000) + 1;

/**
 * The first and last day both count as "LIVE", so a trip that starts and ends today is "LIVE".
 */
function statusOf({ startDate, endDate }: Pick<TripDetails, 'startDate' | 'endDate'>) {
  const today = daysFromNow(0);
  if (startDate > today) return 'UPCOMING';
  return endDate < today ? 'COMPLETED' : 'LIVE';
}

/**
 * The `budget` field is left out entirely if there is no estimate. `hasBudget` itself doesn't
 * become part of the trip.
 */
export function trip({ country, passengerCount = 2, style, hasBudget = true, ...details }: TripDetails) {
  const budget = hasBudget && style && budgetFor(country, passengerCount, dayCountOf(details), style);
  return {
    ...details,
    status: statusOf(details),
    style,
    source: locationOf(countryNamed('IN')),
    destination: locationOf(country),
    destinationCurrencyCode: country.currencies[0]?.code,
    passengerCount,
    ...(budget && { budget }),
  };
}
export type Trip = ReturnType<typeof trip>;

/**
 * For a country in `unknown`, `masterLimitAmount` is undefined here, whereas
 * `suggestedDestinations` falls back to 0.
 */
export const wish = (id: string, country: Country, passengerCount: number, dayCount: number) => ({
  id,
  status: 'WISHLIST',
  destination: locationOf(country),
  masterLimitAmount: budgetFor(country, passengerCount, dayCount, 'REGULAR')?.masterLimitAmount,
  passengerCount,
  dayCount,
});
