/*
 * Shows the title, the merchant and the amount of the current purchase in large type, read from
 * the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

export function PurchaseHead({ title }: { title: string }) {
  // A missing merchant or an amount of 0 leaves out its own line, and the title stays.
  const { merchantName, amount, currency } = useSwipeToPay((state) => state.transactionData);
  // For other currencies, the rupee symbol is hidden and the currency code is written before the
  // number. A purchase of 40 in USD shows "USD" beside the amount, without "₹".
  const isInRupees = currency === 'INR';
  return (
    <View style={styles.head}>
      <VynText fontStyle="semiBold" color={THEME.text_gray} accessibilityRole="header">
        {title}
      </VynText>
      {merchantName ? (
        <VynText size="l" fontStyle="bold" numberOfLines={2}>
          {merchantName}
        </VynText>
      ) : null}
      {amount > 0 && (
        <View style={styles.amount}>
          {!isInRupees && (
            <VynText size="l" fontStyle="bold" color={THEME.text_body_main}>
              {currency}
            </VynText>
          )}
          <MoneyComp
            amount={amount}
            size="t36"
            hideCurrencySymbol={!isInRupees}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // `stretch` gives long merchant names the full width. Without it, a name without spaces would be cut off on both
  // sides.
  head: { alignSelf: 'stretch', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: DIMENSIONS.SPACING.s },
});
