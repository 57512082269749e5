/*
 * Draws one row of the delivery timeline: a dot with connecting lines on the left and the texts of
 * the step on the right. The texts come from getOrderUpdateDetails, and the position in the
 * history decides how the row joins its neighbours. Rows know nothing of each other, so an
 * unbroken line depends on each row drawing its own part from top to bottom.
 */
import { StyleSheet, View } from 'react-native';
import { clipboard } from '../../../platform/clipboard';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getOrderUpdateDetails } from './getOrderUpdateDetails';
import type { ShipmentStatusEntry } from './shipments';

interface OrderUpdatesProps {
  item: ShipmentStatusEntry;
  /**
   * Zero-based position in the history, which runs from oldest to newest.
   */
  index: number;
  /** Total number of steps. */
  size: number;
  /**
   * If undefined, the button that copies the tracking ID is left out.
   */
  trackNumber: string | undefined;
}

/**
 * Shared by the dots and the lines, so that they look like one continuous track.
 */
const GREEN = '#21C179';

/** One step of a delivery, such as "On the way". */
export function OrderUpdates({ item, index, size, trackNumber }: OrderUpdatesProps) {
  // Among the known statuses only "processing" sets `showAdditionalDetails`, so the tracking ID
  // appears at that step and not again at "complete".
  const { title, description, showAdditionalDetails } = getOrderUpdateDetails(item.status);
  // With a size of 3, index 2 is the last step. Its dot has no check mark, and it has neither a
  // line below nor padding at the bottom.
  const isLast = index === size - 1;
  // The name must start with a capital letter, or JSX would treat it as a built-in element. When a
  // newer step arrives, this row changes from AnnouncedText to VynText, so React mounts its title
  // and description again.
  const Text = isLast ? AnnouncedText : VynText;
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <View style={[styles.lead, index > 0 && styles.line]} />
        <View style={styles.dot}>
          {!isLast && <Icon name="check" size={9} strokeWidth={4} color={THEME.text_white} />}
        </View>
        {!isLast && <View style={[styles.rest, styles.line]} />}
      </View>
      <View style={[styles.texts, !isLast && styles.apart]}>
        <Text fontStyle="semiBold" textAlign="left">
          {title}
        </Text>
        <Text size="xxs" textAlign="left" color={THEME.text_body_main}>
          {description}
        </Text>
        {item.timestamp && (
          <VynText size="xxxs" textAlign="left" color={THEME.text_gray}>
            {item.timestamp}
          </VynText>
        )}
        {showAdditionalDetails && trackNumber && (
          <Touchable
            label={`Copy the tracking ID ${trackNumber}`}
            hitSlop={hitSlopFor(28)}
            onPress={() => clipboard.copy(trackNumber).catch(() => {})}
            style={styles.pill}
          >
            <VynText size="xxs" fontStyle="medium" numberOfLines={1} style={styles.number}>
              {`Tracking ID: ${trackNumber}`}
            </VynText>
            <Icon name="content-copy" size={14} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * Diameter of the dot and also the width of its column. Half of it, 6, is the corner radius that
 * makes the square a circle.
 */
const DOT = 12;
/**
 * Height of the short piece above the dot. The first step keeps this space but leaves it
 * uncoloured, so the dots have the same offset in every row.
 */
const LEAD = 3;
/**
 * The gap between steps is padding inside the row (`apart`), not a margin. The row therefore stays
 * tall enough for `rest` to stretch down to the next step's `lead`; a margin would break the line.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  track: { width: DOT, alignItems: 'center' },
  line: { width: 1.5, backgroundColor: GREEN },
  lead: { height: LEAD },
  rest: { flex: 1 },
  dot: {
    width: DOT,
    height: DOT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DOT / 2,
    backgroundColor: GREEN,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  apart: { paddingBottom: DIMENSIONS.SPACING.r },
  pill: {
    maxWidth: '100%',
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginTop: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 14,
    backgroundColor: '#FFD966',
  },
  number: { flexShrink: 1 },
});
