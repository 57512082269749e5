import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CIRCLE_HEIGHT, getCalculations, type TicketShape } from './ticketHeights';

interface VoucherOuterProps extends TicketShape {
  upperComponent?: ReactNode;
  lowerComponent?: ReactNode;
  /** That of the page, so that the notches look cut out. */
  circleColor?: string;
}

/** A ticket: what was bought, and below the line what makes use of it. */
export function VoucherOuter({
  upperComponent,
  lowerComponent,
  circleColor = THEME.bg_white,
  ...shape
}: VoucherOuterProps) {
  const { UPPER, LOWER } = getCalculations(shape);
  const notch = [styles.notch, { backgroundColor: circleColor }];
  return (
    <View style={styles.ticket}>
      <View style={[styles.part, { minHeight: UPPER }]}>{upperComponent}</View>
      <View>
        <DashedLine style={styles.line} />
        <View style={[notch, { left: -CIRCLE_HEIGHT / 2 }]} />
        <View style={[notch, { right: -CIRCLE_HEIGHT / 2 }]} />
      </View>
      <View style={[styles.part, { minHeight: LOWER }]}>{lowerComponent}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: { ...CARD, width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', overflow: 'hidden' },
  part: { justifyContent: 'center', padding: DIMENSIONS.SPACING.r },
  line: { marginHorizontal: CIRCLE_HEIGHT / 2 + DIMENSIONS.SPACING.xs },
  notch: {
    position: 'absolute',
    top: -CIRCLE_HEIGHT / 2,
    width: CIRCLE_HEIGHT,
    height: CIRCLE_HEIGHT,
    borderRadius: CIRCLE_HEIGHT / 2,
  },
});
