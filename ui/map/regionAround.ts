import type { Region } from '../../platform/map';
import type { LatLng } from '../../platform/position';

/** Space at each edge of the map in which no place may be shown, in points. */
interface Margins {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

interface Size {
  width: number;
  height: number;
}

/**
 * Maximum part of the map's width or height that the margins may take. On a small phone, they could otherwise fill the
 * whole map.
 */
const MOST = 0.65;
/** Minimum height of the visible region in degrees, so that a single place is shown with its surroundings. */
const LEAST_SPAN = 0.024;

const fitted = (a: number, b: number, length: number): [number, number] => {
  const scale = Math.min(1, (length * MOST) / Math.max(a + b, 1));
  return [a * scale, b * scale];
};

/**
 * Returns the length of a degree of longitude at a latitude, compared with the equator: 1 at the equator, 0 at the
 * poles.
 */
export const shrinkAt = (latitude: number): number => Math.cos((latitude * Math.PI) / 180);

/** Returns the map region that shows all places inside the margins. */
export function regionAround(
  places: readonly LatLng[],
  { width, height }: Size,
  margins: Margins,
  span = LEAST_SPAN,
): Region {
  const [top, bottom] = fitted(margins.top, margins.bottom, height);
  const [left, right] = fitted(margins.left, margins.right, width);
  const [south, north] = rangeOf(places.map(({ latitude }) => latitude));
  const [west, east] = rangeOf(places.map(({ longitude }) => longitude));
  const latitude = (south + north) / 2;
  const shrink = shrinkAt(latitude);
  const degreesPerPoint = Math.max(
    (north - south) / (height - top - bottom),
    ((east - west) * shrink) / (width - left - right),
    span / height,
  );
  return {
    latitude: latitude + ((top - bottom) / 2) * degreesPerPoint,
    longitude: (west + east) / 2 - (((left - right) / 2) * degreesPerPoint) / shrink,
    latitudeDelta: height * degreesPerPoint,
    longitudeDelta: (width * degreesPerPoint) / shrink,
  };
}

const rangeOf = (values: readonly number[]): [number, number] => [Math.min(...values), Math.max(...values)];
