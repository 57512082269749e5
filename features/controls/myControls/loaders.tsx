/*
 * Provides skeletons that stand in for parts of the controls page while data loads. Their sizes
 * are fixed here or shared with the real components, so that the layout moves little when the
 * content replaces them.
 */
import { StyleSheet, View } from 'react-native';
import { createEmptyArray } from '../../../core/helpers/createEmptyArray';
import { ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { boxWidth } from './ControlBox';

export const HeaderLoader = () => (
  <View style={styles.row}>
    <Skeleton style={styles.header} />
  </View>
);
export const CardStatusLoader = () => <Skeleton style={styles.card} />;

/**
 * Reuses the real row, so padding, height and gaps stay the same as in a loaded one. The empty
 * header still takes up its line of text.
 */
export const CardToggleLoader = () => (
  <ToggleControlBar
    header=""
    icon={<Skeleton style={styles.circle} />}
    centerComp={<Skeleton style={styles.line} />}
    leftComp={<Skeleton style={styles.end} />}
  />
);

/**
 * The array's elements serve as React keys, so they have to differ from each other.
 */
export const TransactionControlsLoader = ({ noOfLoader }: { noOfLoader: number }) => (
  <View style={styles.boxes}>
    {createEmptyArray(noOfLoader).map((index) => (
      <Skeleton key={index} style={styles.box} />
    ))}
  </View>
);

/**
 * `boxWidth` comes from ControlBox, so the skeleton boxes wrap like the real ones. The radii of
 * `circle` and `end` are half their width, which makes them round.
 */
const styles = StyleSheet.create({
  header: { width: 160, height: 16 },
  card: { width: DIMENSIONS.CONTAINER_WIDTH, height: 148, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
  circle: { width: 40, height: 40, borderRadius: 20 },
  line: { width: '70%' },
  end: { width: 24, height: 24, borderRadius: 12 },
  row: { width: DIMENSIONS.CONTAINER_WIDTH },
  boxes: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.sm,
  },
  box: { width: boxWidth, height: 132, borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
});
