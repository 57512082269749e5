/*
 * Draws the card that leads to the customer's list of disputed transactions, followed by a divider
 * band. The card keeps no state: the caller passes in the number of open disputes and the
 * navigation, and a press on the arrow logs an analytics event and then opens the list. A red line
 * with the count appears only if there is at least one open dispute.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DisputesCardProps {
  /**
   * If omitted, it counts as 0 and the line with the count is left out.
   */
  activeDisputes?: number;
  /**
   * `Pick` lets a caller pass any object that has a matching `navigate`. Without one, a press
   * still logs the event but opens nothing.
   */
  navigation?: Pick<AppNavigation, 'navigate'>;
}

export const DisputesCard = memo(function DisputesCard({
  activeDisputes = 0,
  navigation,
}: DisputesCardProps) {
  const open = () => {
    analytics.event('Action_DisputesDBProfile');
    navigation?.navigate('DisputeList');
  };
  // The comparison `activeDisputes > 0` yields `false` for 0, which React skips. A bare
  // `activeDisputes &&` would yield the number 0, which React Native can't render outside of a
  // text element. The label follows the count: 1 gives "1 active dispute", 3 gives "3 active
  // disputes".
  return (
    <>
      <View style={styles.row}>
        <RoundIcon name="receipt" size={44} />
        <View style={styles.texts}>
          <VynText size="s" fontStyle="bold" textAlign="left">
            Disputes
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            You can check the status of your disputed transactions here.
          </VynText>
          {activeDisputes > 0 && (
            <VynText size="xxs" fontStyle="semiBold" color="error" textAlign="left">
              {`${activeDisputes} active ${activeDisputes === 1 ? 'dispute' : 'disputes'}`}
            </VynText>
          )}
        </View>
        <Touchable label="Open my disputed transactions" onPress={open} style={styles.arrow}>
          <Icon name="chevron-right" size={22} color={THEME.waitlist_blue} />
        </Touchable>
      </View>
      <View style={styles.band} />
    </>
  );
});

/**
 * `PANEL_STYLE` is spread last in `row`, so its values win over the ones above it. `arrow` gives
 * the icon of size 22 a press area of `MIN_TOUCH_SIZE`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingLeft: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  arrow: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  // The divider is as wide as the screen, even if the component has margins.
  band: {
    alignSelf: 'center',
    width: SCREEN_WIDTH,
    height: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.divider_grey,
  },
});
