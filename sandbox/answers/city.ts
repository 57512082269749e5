/*
 * Matches a position to the nearest city in a fixed table and reports whether that city is served
 * and fits the person's address. Confirming a city then removes that step from the application's
 * missing details.
 */
import { on } from '../handlers';
import { moveOn } from '../records/application';
import { holderOf } from './family';

const cities: Readonly<Record<string, [lat: number, lng: number]>> = {
  Pune: [18.52, 73.86],
  Mumbai: [19.08, 72.88],
  Bengaluru: [12.97, 77.59],
  Hyderabad: [17.39, 78.49],
  Chennai: [13.08, 80.27],
  Delhi: [28.61, 77.21],
  Gurugram: [28.46, 77.03],
  Noida: [28.54, 77.39],
  Kolkata: [22.57, 88.36],
  Ahmedabad: [23.02, 72.57],
  Jaipur: [26.91, 75.79],
  Kochi: [9.93, 76.27],
  Thiruvananthapuram: [8.52, 76.94],
  Shillong: [25.58, 91.89],
};
const notServed = 'Shillong';

/**
 * Treats degrees as a flat grid. The result is good for ranking cities, but isn't a distance in
 * kilometres.
 */
const distance = ([lat, lng]: [number, number], place: { lat: number; lng: number }) =>
  Math.hypot(lat - place.lat, lng - place.lng);

on('fetch_golive_cities', 'GET', () => ({
  goliveCities: Object.keys(cities).filter((name) => name !== notServed),
}));

on<{ lat: number; lng: number }>('getLocationDetail', 'POST', ({ person, body }) => {
  // The nearest city wins, however far away it is: for 19.0, 73.0, Mumbai is about 0.14 away and
  // Pune about 0.98. Object.entries creates a new array, so sorting leaves the table alone.
  const [[cityName]] = Object.entries(cities).sort(([, a], [, b]) => distance(a, body) - distance(b, body));
  const { firstName, lastName, address } = holderOf(person);
  return {
    cityName,
    cityMismatched: cityName !== person.address.city,
    locationUnserviceable: cityName === notServed,
    primaryCardHolderAddress: { firstName, lastName, ...address },
  };
});

on<{ city: string }>('updateCustomerCity', 'POST', ({ person }) => {
  const { missingDetails } = person.application;
  // Filtering makes a repeated request harmless, and other missing details stay.
  moveOn(person, { missingDetails: missingDetails.filter((each) => each !== 'citySelected') });
  return {};
});
