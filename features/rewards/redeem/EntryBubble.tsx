import { Animated, StyleSheet } from 'react-native';
import { pointsFor } from '../../../shared/rewards/points/spendPoints';
import { Touchable } from '../../../ui/buttons/Touchable';
import { getMoney } from '../../../ui/money/getMoney';
import { EntryFace, shortPoints } from './EntryFace';
import type { Entry } from './entries';
import { ENTRY_WIDTH, ICON_SIZE } from './stageSizes';

function nameOf(entry: Entry): string {
  if (entry.kind === 'locked') return 'You need more points to pay a larger amount';
  const what = entry.kind === 'points' ? 'of the card bill' : `for ${entry.merchant ?? 'a purchase'}`;
  return `Use ${shortPoints(pointsFor(entry.amount))} points to pay ${getMoney(entry.amount)} ${what}`;
}

interface EntryBubbleProps {
  entry: Entry;
  index: number;
  /** Horizontal scroll position of the row that contains this entry. */
  offset: Animated.Value;
  isCentred: boolean;
  /**
   * True while the customer drags a copy of this entry to the picture of the credit card. The entry itself is hidden
   * then.
   */
  isMoved: boolean;
  isDisabled: boolean;
  /**
   * Selects the entry if it is in the centre of the row. Otherwise scrolls the row until the entry is in the centre.
   */
  onPress: () => void;
}

/**
 * Shows something that the customer can pay with points: a part of the bill, or a purchase. The entries are arranged on
 * an arc.
 */
export function EntryBubble({
  entry,
  index,
  offset,
  isCentred,
  isMoved,
  isDisabled,
  onPress,
}: EntryBubbleProps) {
  const inputRange = [-2, -1, 0, 1, 2].map((place) => (index + place) * ENTRY_WIDTH);
  const along = (outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const transform = [
    { translateY: along([-40, -10, 7, -10, -40]) },
    { scale: along([0.55, 0.67, 1, 0.67, 0.55]) },
  ];
  return (
    <Animated.View style={[styles.cell, { transform }, isMoved && styles.moved]}>
      <Touchable
        label={nameOf(entry)}
        disabled={isDisabled || entry.kind === 'locked'}
        state={{ selected: isCentred }}
        onPress={onPress}
        onLongPress={onPress}
      >
        <EntryFace entry={entry} size={ICON_SIZE} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cell: { width: ENTRY_WIDTH, alignItems: 'center' },
  moved: { opacity: 0 },
});
