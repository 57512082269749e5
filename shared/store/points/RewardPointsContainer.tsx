/*
 * Draws a small pill with a coin, a number of points and an optional bold label.
 */
import { StyleSheet, View } from 'react-native';
import { Coin } from '../../../ui/money/Coin';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { VynText } from '../../../ui/VynText';

interface RewardPointsContainerProps {
  /**
   * Formatted by `MoneyComp`, but without the currency symbol, because these are points and not
   * rupees.
   */
  points: number;
  description?: string;
}

export const RewardPointsContainer = ({ points, description }: RewardPointsContainerProps) => (
  <View style={styles.pill}>
    <Coin size={14} />
    <MoneyComp amount={points} size="xs" hideCurrencySymbol hideSuperScript />
    {description && (
      <VynText size="xxs" fontStyle="bold">
        {description}
      </VynText>
    )}
  </View>
);

/**
 * `alignSelf` keeps the pill as narrow as its content where a column would stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 3,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#FFD96633',
  },
});
