/*
 * Draws a fixed banner with two texts and an icon, or nothing at all, depending on a single switch
 * in the RuPay configuration.
 */
import { StyleSheet, View } from 'react-native';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Announces UPI payments with RuPay credit cards. Hidden once these payments are available. */
export function UPIComingSoon() {
  // The switch is read while rendering and not through a hook, so a configuration that loads later
  // takes effect at the next render.
  if (RupayActivation.config.isSwitchLive) return null;
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <VynText fontStyle="bold" color="white" textAlign="left">
          Soon you can use RuPay credit cards on UPI
        </VynText>
        <VynText size="xxs" color="white" textAlign="left">
          Link your RuPay card now, so that it is ready when UPI payments start.
        </VynText>
      </View>
      <Icon name="credit-card" size={36} color={THEME.rewards_yellow} />
    </View>
  );
}

/**
 * `texts` takes the width that the icon leaves, so long text wraps inside the banner.
 */
const styles = StyleSheet.create({
  banner: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.cli_dark_bg,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
