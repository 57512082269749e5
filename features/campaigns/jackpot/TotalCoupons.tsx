/*
 * Renders one pressable row, or nothing while the count isn't positive. The parent supplies both
 * the count and the navigation object, and a press navigates to `StampHistory` with a parameter
 * that selects the coupons.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';

interface TotalCouponsProps {
  /**
   * A missing count is treated as 0, so the row stays hidden until a number arrives.
   */
  totalCoupons?: number;
  /**
   * Narrowed to `navigate`, the one method used here. A stable object lets `memo` skip renders.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Shows the number of coupons that the customer has won at the slot machine. A press opens the list of all coupons. */
export const TotalCoupons = memo(function TotalCoupons({ totalCoupons = 0, navigation }: TotalCouponsProps) {
  if (totalCoupons <= 0) return null;
  return (
    <Touchable onPress={() => navigation.navigate('StampHistory', { show: 'COUPONS' })} style={styles.row}>
      <VynText fontStyle="bold" textAlign="left" style={styles.title}>
        Coupons Earned
      </VynText>
      <Icon name="confirmation-number" size={20} color={THEME.tabs_top_primary} />
      <VynText size="s" fontStyle="bold" color={THEME.tabs_top_primary}>
        {String(totalCoupons)}
      </VynText>
      <Icon name="chevron-right" size={20} color={THEME.waitlist_blue} />
    </Touchable>
  );
});

/**
 * Keys after `...pageCard` override the same keys in it, so the spread has to stay first.
 */
const styles = StyleSheet.create({
  row: {
    ...pageCard,
    height: 55,
    paddingVertical: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  title: { flex: 1 },
});
