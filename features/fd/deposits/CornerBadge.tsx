/*
 * Draws a short label in the top right corner of its parent, in colours that the caller chooses.
 * It is positioned absolutely and takes up no space in the layout, so the parent has to keep its
 * own content clear of it.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CornerBadgeProps {
  text: string;
  color: string;
  backgroundColor: string;
}

/** A word on how a deposit stands, in the corner of its card. */
export const CornerBadge = ({ text, color, backgroundColor }: CornerBadgeProps) => (
  <View style={[styles.badge, { backgroundColor }]}>
    <VynText size="xxs" fontStyle="bold" color={color}>
      {text}
    </VynText>
  </View>
);

/**
 * Rounds two opposite corners of the badge. The other two stay square.
 */
const corner = DIMENSIONS.BORDER_RADIUS_3;
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderTopRightRadius: corner,
    borderBottomLeftRadius: corner,
  },
});
