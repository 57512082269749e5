import type { Region } from '../../platform/map';
import type { LatLng } from '../../platform/position';

/** In points, from each edge of the map. */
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

/** What margins may take of a side: on a small phone nothing else would be left. */
const MOST = 0.65;
/** A single place doesn't fill the map: this many degrees from top to bottom still show what is around it. */
const LEAST_SPAN = 0.024;

const fitted = (a: number, b: number, length: number): [number, number] => {
  const scale = Math.min(1, (length * MOST) / Math.max(a + b, 1));
  return [a * scale, b * scale];
};

/** Meridians come closer towards the poles. */
export const shrinkAt = (latitude: number): number => Math.cos((latitude * Math.PI) / 180);

/** The part of the earth in which all these places are in view, clear of the margins. */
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
