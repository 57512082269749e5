/*
 * Derives the map's scale from its latitude span and height, and picks the longest round distance
 * whose bar still fits.
 */
import { StyleSheet, View } from 'react-native';
import type { Region } from '../../platform/map';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';

const METRES_PER_DEGREE = 111_320;
const WIDEST = 64;
const lengths = [50, 100, 200, 500, 1000, 2000, 5000, 10_000, 20_000, 50_000];

/** Shows the scale of the map: a bar with the distance that it stands for, such as "500 m". */
export function ScaleBar({ region, height }: { region: Region; height: number }) {
  const metresPerPoint = (region.latitudeDelta * METRES_PER_DEGREE) / height;
  // `lengths` must stay in ascending order, because `findLast` takes the last fit. If 0.024
  // degrees fill 812 points, a point is about 3.3 m, so 200 m wins with a bar of 61 points. If
  // even 50 m is too wide, 50 m is used anyway.
  const metres = lengths.findLast((each) => each / metresPerPoint <= WIDEST) ?? lengths[0];
  return (
    <View style={styles.scale}>
      <VynText size="smallest">{metres < 1000 ? `${metres} m` : `${metres / 1000} km`}</VynText>
      <View style={[styles.bar, { width: metres / metresPerPoint }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { alignItems: 'flex-start' },
  bar: { height: 4, borderWidth: 1, borderTopWidth: 0, borderColor: THEME.text_black },
});
