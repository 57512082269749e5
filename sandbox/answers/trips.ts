/*
 * Keeps each customer's trips and wishlist in one planner record, and answers requests that list,
 * create and delete them. Creating and deleting change this record, so the next list shows the
 * result. The budget and location requests don't use the planner: they calculate their answers
 * from the shared country and destination records.
 */
import { on, reply } from '../handlers';
import { type Country, countries, countryNamed } from '../records/countries';
import { daysFromNow } from '../records/dates';
import { budgetFor, suggestedDestinations, type Trip, type TripStyle, trip, wish } from '../records/trip';
import { perPerson } from '../state';

// Simulates the backend endpoints for the travel planner: trips, the wishlist and budgets.

const to = (id: string, code: string, start: number, days: number, details: object = {}) =>
  trip({
    id,
    country: countryNamed(code),
    startDate: daysFromNow(start),
    endDate: daysFromNow(start + days - 1),
    style: 'REGULAR',
    ...details,
  });

/**
 * Sorts a copy, longest name first, because sort would otherwise reorder the imported countries.
 */
const longNames = [...countries].sort((a, b) => b.name.length - a.name.length);

/** Sample trips by customer. All other customers start without trips. */
const firstTrips: Readonly<Record<string, () => Trip[]>> = {
  // The numbers are the start in days from now and the length in days. The second trip started two
  // days ago and lasts five days, so it ends in -2 + 5 - 1 = 2 days and includes today.
  asha: () => [
    to('t-1', 'TH', 24, 7),
    to('t-2', 'SG', -2, 5, { style: 'LUXURY' }),
    to('t-3', 'LK', -160, 9, { passengerCount: 4, style: 'BUDGETED' }),
  ],
  // The explicit undefined replaces the default style REGULAR, which gives a trip without a style.
  vikram: () => [to('t-1', 'JP', 41, 12, { style: undefined, passengerCount: 1 })],
  aditya: () => [to('t-1', 'CH', -1, 6, { passengerCount: 3 })],
  sunita: () => [to('t-1', 'NP', -300, 5), to('t-2', 'AE', -90, 4, { style: 'LUXURY' })],
  // Starts run from 400 days ahead down to 470 days ago, in steps of 30. As each trip lasts 14
  // days, none of them overlap.
  rajat: () =>
    longNames.slice(0, 30).map((country, index) => to(`t-${index}`, country.code, 400 - 30 * index, 14)),
};

const planner = perPerson(({ name }) => ({
  trips: firstTrips[name]?.() ?? [],
  wishes:
    name === 'asha' ? [wish('w-1', countryNamed('MV'), 2, 5), wish('w-2', countryNamed('GB'), 4, 10)] : [],
  /** Number of trips and wishlist entries that the customer has created. Used to create the next id. */
  made: 0,
}));

const order = ['LIVE', 'UPCOMING', 'COMPLETED'];
/**
 * Sorts by status first and by start date within a status. Completed trips are reversed, so one
 * that began 90 days ago comes before one that began 300 days ago.
 */
const byRelevance = (a: Trip, b: Trip) =>
  order.indexOf(a.status) - order.indexOf(b.status) ||
  a.startDate.localeCompare(b.startDate) * (a.status === 'COMPLETED' ? -1 : 1);

on('getTripsData', 'GET', ({ person, tail, query }) => {
  const { trips, wishes } = planner(person);
  // Only trips can be fetched by id. The id of a wishlist entry gets the 400.
  if (tail) return trips.find(({ id }) => id === tail) ?? reply(400, { message: 'No such trip' });
  // Without the parameter, the only status is an empty string, which matches no trip.
  const statuses = (query.get('statuses') ?? '').split(',');
  const found = [...trips].sort(byRelevance).filter(({ status }) => statuses.includes(status));
  const limit = Number(query.get('limit') ?? found.length);
  // Wishlist entries follow the trips and share the limit: with limit 3 and two matching trips,
  // there is room for one entry.
  return [...found, ...(statuses.includes('WISHLIST') ? wishes : [])].slice(0, limit || undefined);
});

on('getTripsData', 'DELETE', ({ person, tail }) => {
  const kept = planner(person);
  const { trips, wishes } = kept;
  kept.trips = trips.filter(({ id }) => id !== tail);
  kept.wishes = wishes.filter(({ id }) => id !== tail);
  // filter leaves the old arrays as they were, so their lengths still show the count before the
  // deletion. If the total hasn't shrunk, the id was unknown.
  return kept.trips.length + kept.wishes.length < trips.length + wishes.length ? {} : reply(404);
});

/**
 * Accepts the id as a number or as text, since it comes from a JSON body in one request and from
 * the query in another.
 */
const countryOf = (id: unknown): Country | undefined => countries.find((each) => each.id === Number(id));

interface NewTrip {
  destinationLocationId: unknown;
  passengerCount: number;
  /** Number of days. Only set for wishlist entries, which have no dates. */
  dayCount: number;
  startDate: string;
  endDate: string;
  tripStyle?: TripStyle;
}

on<NewTrip>('createNewTrip', 'POST', ({ person, tail, body }) => {
  const { passengerCount, dayCount, startDate, endDate, tripStyle } = body;
  const country = countryOf(body.destinationLocationId);
  if (!country) return reply(400, { error: { code: 'UNKNOWN_DESTINATION' } });
  const kept = planner(person);
  // Counts up instead of using the list length, so an id isn't reused after a deletion. A trip
  // refused below still uses up a number.
  kept.made += 1;
  const id = `new-${kept.made}`;
  if (tail === 'wishlist') {
    kept.wishes.unshift(wish(id, country, passengerCount, dayCount));
    return {};
  }
  // Both ends count as travel days. If a trip ends on the 10th, a new one that starts on the 10th
  // is refused. The dates are compared as text, which needs the year first and two digits for
  // month and day.
  const isTaken = kept.trips.some((other) => other.startDate <= endDate && other.endDate >= startDate);
  if (isTaken) return reply(409, { error: { code: 'TRIP_EXISTS' } });
  const made = trip({ id, country, startDate, endDate, passengerCount, style: tripStyle });
  kept.trips.push(made);
  return { ...made, purpose: made.style };
});

on('getBudgetSuggestions', 'GET', ({ query }) => {
  const country = countryOf(query.get('destinationLocationId'));
  const styles = (query.get('tripStyles') ?? '').split(',') as TripStyle[];
  const [travellers, days] = [Number(query.get('passengerCount')), Number(query.get('dayCount'))];
  // flatMap drops the styles without a budget. An unknown country has none for any style, which
  // leads to the 400 below.
  const budgets = styles.flatMap((style) => (country && budgetFor(country, travellers, days, style)) ?? []);
  return budgets.length > 0 ? budgets : reply(400, { message: 'Nothing to suggest' });
});

on('getBudgetDestinations', 'GET', ({ query }) => {
  const limit = Number(query.get('limitAmount') ?? Number.POSITIVE_INFINITY);
  return suggestedDestinations().filter(({ masterLimitAmount }) => masterLimitAmount <= limit);
});

on('tripLocations', 'GET', () => {
  const suggested = suggestedDestinations().map(({ destination }) => destination);
  // Popular destinations are listed first.
  const all = [...suggested, ...countries];
  // A suggested country can occur twice in the list. Its key keeps the first position, so it stays
  // at the top even when the later entry overwrites its value.
  return Object.fromEntries(all.map(({ id, name, code }) => [name, { id, name, code }]));
});
