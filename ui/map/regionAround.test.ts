/*
 * Checks `regionAround` by calculating where each place lands on the screen with the returned
 * region, and comparing that with the margins.
 */
import { regionAround } from './regionAround';

const pune = { latitude: 18.52, longitude: 73.85 };
const phone = { width: 375, height: 812 };

/** Returns the position of a place on the screen, in points. */
const pointOf = (place: typeof pune, region: ReturnType<typeof regionAround>, { width, height } = phone) => ({
  x: ((place.longitude - region.longitude) / region.longitudeDelta + 0.5) * width,
  y: ((region.latitude - place.latitude) / region.latitudeDelta + 0.5) * height,
});

test.each([
  ['a single place', [pune]],
  ['places far apart', [pune, { latitude: 18.7, longitude: 73.6 }, { latitude: 18.4, longitude: 74.1 }]],
  ['places close together', [pune, { ...pune, longitude: 73.8501 }]],
])('`regionAround` returns a map region that shows all places inside the margins: %s', (_, places) => {
  const margins = { top: 200, right: 50, bottom: 250, left: 50 };
  const region = regionAround(places, phone, margins);
  for (const place of places) {
    const { x, y } = pointOf(place, region);
    // The limits are the margins, widened by 0.1 for rounding: x from 50 to 375 - 50 = 325, y from
    // 200 to 812 - 250 = 562.
    expect(x).toBeGreaterThanOrEqual(49.9);
    expect(x).toBeLessThanOrEqual(325.1);
    expect(y).toBeGreaterThanOrEqual(199.9);
    expect(y).toBeLessThanOrEqual(562.1);
  }
});

test('on a small phone, `regionAround` reduces large margins, so that all places are visible on the map', () => {
  const small = { width: 320, height: 568 };
  const places = [pune, { latitude: 18.6, longitude: 73.9 }];
  // The vertical margins ask for 1000 of 568 points. `regionAround` scales them down to 65 % of
  // the height, about 369 points, so about 199 points remain for the places.
  const region = regionAround(places, small, { top: 500, right: 0, bottom: 500, left: 50 });
  const heights = places.map((place) => pointOf(place, region, small).y);
  expect(Math.max(...heights) - Math.min(...heights)).toBeGreaterThan(100);
  expect(heights.every((y) => y > 0 && y < 568)).toBe(true);
});
