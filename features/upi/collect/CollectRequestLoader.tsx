/*
 * Draws a grey placeholder with the outline of a request card, shown in place of the list while
 * the requests load.
 */
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

/**
 * Width and height of each bar, from top to bottom. The width is also the React key, so no two
 * bars may have the same width, while heights may repeat.
 */
const lines = [
  ['20%', 20],
  ['50%', 30],
  ['40%', 20],
  ['30%', 40],
  ['60%', 15],
] as const;

export const CollectRequestLoader = () => (
  <View style={styles.card}>
    {lines.map(([width, height]) => (
      <Skeleton key={width} style={{ width, height }} />
    ))}
    <View style={styles.buttons}>
      <Skeleton style={styles.button} />
      <Skeleton style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.bg_less_prone,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { width: '35%', height: 40 },
});
