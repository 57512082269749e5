/*
 * Lays a translucent dark veil with a lock, a title and, if there is one, a remedy over whatever
 * is drawn before it in the same parent. Both texts come from the caller as a `Hindrance`.
 */
import { StyleSheet, View } from 'react-native';
import { CARD_ASPECT_RATIO } from '../../../../shared/card/face/QuorvelFront';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { Hindrance } from './useHindrance';

/** Covers the front of the card if the customer can't use the card, and explains why. */
export const CardStatusOverlay = ({ title, remedy }: Hindrance) => (
  <View style={styles.veil}>
    <RoundIcon name="lock" size={56} color={THEME.text_white} backgroundColor="#FFFFFF2E" />
    <VynText size="s" fontStyle="bold" color="white">
      {title}
    </VynText>
    {remedy && (
      <VynText size="xxs" color="white">
        {remedy}
      </VynText>
    )}
  </View>
);

/**
 * The absolute position keeps the veil out of the layout, so it doesn't move the card front. Only
 * the height is given, and the width follows from `CARD_ASPECT_RATIO`.
 */
const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    height: '95%',
    aspectRatio: CARD_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    padding: DIMENSIONS.SPACING.s,
    gap: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: '#0F1B33C7',
  },
});
