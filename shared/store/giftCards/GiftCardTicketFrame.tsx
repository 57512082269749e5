import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';

interface GiftCardTicketFrameProps {
  /** The first child is above the dashed line, the second below. */
  children: readonly [ReactNode, ReactNode];
  minHeights?: readonly [number, number];
  /** Colour of the notches. Use the page's background colour, so that the notches look cut out. */
  circleColor?: string;
  notchSize?: number;
}

/** Frame in the shape of a paper ticket, with a notch on each side. */
export const GiftCardTicketFrame = ({
  children: [upper, lower],
  minHeights: [upperHeight, lowerHeight] = [0, 0],
  circleColor = THEME.bg_white,
  notchSize = 20,
}: GiftCardTicketFrameProps) => {
  const edge = -notchSize / 2;
  const notch = {
    ...styles.notch,
    top: edge,
    width: notchSize,
    height: notchSize,
    borderRadius: notchSize / 2,
    backgroundColor: circleColor,
  };
  return (
    <View style={styles.ticket}>
      <View style={[styles.part, { minHeight: upperHeight }]}>{upper}</View>
      <View>
        <DashedLine style={{ marginHorizontal: DIMENSIONS.SPACING.xs - edge }} />
        <View style={[notch, { left: edge }]} />
        <View style={[notch, { right: edge }]} />
      </View>
      <View style={[styles.part, { minHeight: lowerHeight }]}>{lower}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  ticket: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', overflow: 'hidden' },
  part: { justifyContent: 'center', padding: DIMENSIONS.SPACING.r },
  notch: { position: 'absolute' },
});
