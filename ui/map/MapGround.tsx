import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { Region } from '../../platform/map';
import { palette } from '../theme/palette';
import { shrinkAt } from './regionAround';

interface MapGroundProps {
  region: Region;
  width: number;
  height: number;
}

/** Returns the distance between two drawn streets, in degrees. If a larger area is visible, the distance is larger. */
function blockOf(latitudeDelta: number): number {
  const wanted = latitudeDelta / 9;
  return 2 ** Math.round(Math.log2(wanted));
}

/**
 * Returns true if the block between the streets is drawn as a park. Each block always gives the same result, so that
 * the parks don't change when the map moves.
 */
const isPark = (row: number, column: number) =>
  Math.abs(Math.sin(row * 12.9 + column * 78.2) * 43758) % 1 < 0.09;

/** Draws invented streets and parks as the background of the map, so that the customer can see the map move. */
export const MapGround = memo(function MapGround({ region, width, height }: MapGroundProps) {
  const block = blockOf(region.latitudeDelta);
  const wide = block / shrinkAt(region.latitude);
  const north = region.latitude + region.latitudeDelta / 2;
  const west = region.longitude - region.longitudeDelta / 2;
  const y = (row: number) => ((north - row * block) / region.latitudeDelta) * height;
  const x = (column: number) => ((column * wide - west) / region.longitudeDelta) * width;
  const rows = range((north - region.latitudeDelta) / block, north / block);
  const columns = range(west / wide, (west + region.longitudeDelta) / wide);

  const line = (isMain: boolean) =>
    [
      ...rows.filter((row) => (row % 4 === 0) === isMain).map((row) => `M0 ${y(row)}H${width}`),
      ...columns
        .filter((column) => (column % 4 === 0) === isMain)
        .map((column) => `M${x(column)} 0V${height}`),
    ].join('');
  const parks = rows.flatMap((row) =>
    columns.flatMap((column) =>
      isPark(row, column) ? `M${x(column)} ${y(row)}H${x(column + 1)}V${y(row - 1)}H${x(column)}Z` : [],
    ),
  );
  return (
    <Svg width={width} height={height}>
      <Path d={parks.join('')} fill={palette.greenTint} />
      <Path d={line(false)} stroke={palette.white} strokeWidth={4} />
      <Path d={line(true)} stroke={palette.white} strokeWidth={12} />
    </Svg>
  );
});

/** Returns the whole numbers from `from`, rounded down, to `to`, rounded up: 1.2 and 3.5 → [1, 2, 3, 4]. */
const range = (from: number, to: number): number[] =>
  Array.from({ length: Math.ceil(to) - Math.floor(from) + 1 }, (_, index) => Math.floor(from) + index);
