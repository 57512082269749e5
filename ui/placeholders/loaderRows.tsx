/*
 * Draws placeholder rows for lists, one component for each kind of row. The rows are built from
 * `Skeleton` blocks and from `Line`, which stands for a line of text, and share the styles at the
 * end. Some lines get their width from `useRandomWidth`, so that repeated rows don't all look the
 * same. Rows with a `height` prop get their height from the parent component; the other rows are
 * as high as their content.
 */
import { useRef } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ItemSeparator } from '../ItemSeparator';
import { DIMENSIONS, SCREEN_WIDTH } from '../theme/THEME';
import { Skeleton } from './Skeleton';

interface RowProps {
  height: number;
}

function Line({ width, height }: { width: DimensionValue; height?: number }) {
  // Without a height, the second style is `false`, which React Native ignores, so `Skeleton` only
  // gets a width.
  return <Skeleton style={[{ width }, height !== undefined && { height }]} />;
}

/**
 * Returns a random width, such as "60%", between two percentages. The width stays the same when the row is rendered
 * again.
 */
function useRandomWidth(from: number, to: number): DimensionValue {
  // Both ends are included: 50 to 80 gives 30 / 10 + 1 = 4 steps, so the result is 50, 60, 70 or
  // 80. The range must be a multiple of 10: 50 to 75 would give 3.5 steps, and the width could
  // become 80.
  const steps = (to - from) / 10 + 1;
  return useRef(`${from + 10 * Math.floor(Math.random() * steps)}%` as const).current;
}

export function VoucherLoader({ height }: RowProps) {
  return (
    <View style={[styles.row, styles.gap20, { height }]}>
      <Skeleton style={{ width: 80, height: 80, borderRadius: 12 }} />
      <View style={[styles.fill, styles.spread, { height: 80 }]}>
        <Line width="90%" height={15} />
        <Line width="40%" height={20} />
        <Line width="70%" />
      </View>
    </View>
  );
}

export function UPIBanksLoader() {
  return (
    <View style={{ width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' }}>
      <Line width={useRandomWidth(50, 80)} height={20} />
    </View>
  );
}

export function TransactionLoader() {
  // The two columns share the width beside the circle in the ratio 2.5 to 0.5, so the left column
  // gets five sixths of it.
  return (
    <View style={[styles.row, { gap: DIMENSIONS.SPACING.m }]}>
      <Skeleton style={{ width: 45, height: 45, borderRadius: 45 }} />
      <View style={[styles.lines, { flex: 2.5 }]}>
        <Line width={useRandomWidth(30, 60)} height={20} />
        <Line width="40%" height={15} />
      </View>
      <View style={[styles.lines, { flex: 0.5, alignItems: 'flex-end' }]}>
        <Line width={useRandomWidth(80, 100)} height={20} />
        <Line width="40%" height={15} />
      </View>
    </View>
  );
}

export function VorEdovEarnedListLoader({ height }: RowProps) {
  return (
    <View style={[styles.row, styles.gap20, { height }]}>
      <Skeleton style={{ width: 160 / 3, height: 160 / 3, borderRadius: 12 }} />
      <View style={[styles.fill, styles.lines]}>
        <View style={styles.ends}>
          <Line width="40%" height={20} />
          <Line width="25%" height={10} />
        </View>
        <Line width="60%" />
      </View>
    </View>
  );
}

export function VorEdovPurchasedListLoader({ height }: RowProps) {
  // With their margins, the two parts need 20 + 10 and 50 + 10 points, so they don't fit into a
  // `height` below 90.
  return (
    <View style={[styles.column, { height }]}>
      <View style={[styles.ends, styles.space5]}>
        <Line width="40%" height={20} />
        <Line width="25%" height={10} />
      </View>
      <View style={[styles.blocks, styles.space5]}>
        <Line width="40%" height={50} />
        <ItemSeparator horizontal height={10} />
        <Line width="40%" height={50} />
      </View>
    </View>
  );
}

/**
 * Must stay above `styles`, because `StyleSheet.create` gets the value as soon as the module is
 * loaded.
 */
const width = SCREEN_WIDTH * 0.85;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', width },
  column: { alignSelf: 'center', justifyContent: 'center', width },
  fill: { flex: 1 },
  lines: { gap: DIMENSIONS.SPACING.s },
  spread: { justifyContent: 'space-between' },
  gap20: { gap: 20 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  blocks: { flexDirection: 'row' },
  space5: { marginVertical: 5 },
});
