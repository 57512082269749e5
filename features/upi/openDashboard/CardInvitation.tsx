/*
 * Renders one touchable card in which the text and the icon share a press target, so a press on
 * either calls `OpenDashboardUtils.navigateToQuorvel`. It takes no props and keeps no state, so
 * the page that renders it decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';
import { OpenDashboardUtils } from '../../../shared/upi/openDashboard/OpenDashboardUtils';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Invites customers who only use UPI to apply for the card. */
export const CardInvitation = () => (
  <Touchable onPress={OpenDashboardUtils.navigateToQuorvel} style={styles.card}>
    <View style={styles.texts}>
      <VynText size="m" fontStyle="bold" color="white" textAlign="left">
        The Quorvel Credit Card
      </VynText>
      <VynText color="white" textAlign="left" style={styles.line}>
        Earn points when you spend, and pay for big purchases in EMIs. Check if you can get the card.
      </VynText>
    </View>
    <Icon name="credit-card" size={32} color={palette.gold} />
  </Touchable>
);

/**
 * `texts` has `flex: 1`, so it takes the width that the icon and the gap leave over. Long text
 * wraps there instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.m,
    backgroundColor: palette.ink,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { lineHeight: 20 },
});
