/*
 * Renders a summary as a centred column, without state or requests of its own. The wording comes
 * from `getOrderDetailsText`, while the logo and the amount are read straight from the summary.
 */
import { StyleSheet, View } from 'react-native';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { OperatorLogo } from '../../bills/OperatorLogo';
import { getOrderDetailsText, type OrderSummary } from './orderSummary';

/** Shows a bill or recharge: logo of the company, customer's number and amount. */
export function RechargeOrderInfo({ summary }: { summary: OrderSummary }) {
  // `second` can be empty: a recharge with only a mobile number shows that number as `first`, and
  // the line below is left out.
  const { first, second, third } = getOrderDetailsText(summary);
  // Only a missing amount becomes a dash; an amount of 0 is still shown.
  return (
    <View style={styles.column}>
      <OperatorLogo operatorLogoUri={summary.itemIconUrl} size={48} />
      <VynText size="s" fontStyle="bold">
        {first}
      </VynText>
      {second !== '' && (
        <VynText size="xxs" fontStyle="semiBold" color={THEME.text_slate_gray}>
          {second}
        </VynText>
      )}
      <VynText size="xxs" fontStyle="semiBold" color={THEME.text_body_main} style={styles.caption}>
        {third}
      </VynText>
      <MoneyComp amount={summary.amount ?? '₹ –'} size="xl" />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'stretch', gap: DIMENSIONS.SPACING.xs },
  caption: { marginTop: DIMENSIONS.SPACING.s },
});
