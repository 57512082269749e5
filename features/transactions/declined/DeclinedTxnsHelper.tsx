/*
 * Renders one declined transaction as a row with an icon, the texts and the amount. Apart from the
 * id, the fields of the record are optional, so the row replaces a missing merchant with a general
 * title and leaves out a missing date, reason or amount.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { DeclinedTransaction } from './readDeclined';

export function DeclinedTxnsHelper({ data }: { data: DeclinedTransaction }) {
  // A record without a currency counts as rupees. The amount is later compared with undefined
  // instead of being tested for truth, so an amount of 0 is still shown.
  const { merchant, amount, currency = 'INR', date, reason } = data;
  // Rupee amounts use the default format of `getMoney`. For other currencies the code is put in
  // front, so a record with "USD" starts with "USD ".
  const isInRupees = currency === 'INR';
  return (
    <View style={styles.row}>
      <RoundIcon name="close" color={THEME.state_failed} backgroundColor={THEME.pl_bg_status_failed} />
      <View style={styles.texts}>
        <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
          {merchant ?? 'Card transaction'}
        </VynText>
        {date && (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {getFormattedDate({ date, format: 'DD MMM, h:mm A' })}
          </VynText>
        )}
        {reason && (
          <VynText size="xxs" color={THEME.text_error} textAlign="left">
            {reason}
          </VynText>
        )}
      </View>
      {amount !== undefined && (
        <VynText fontStyle="bold">
          {isInRupees ? getMoney(amount) : `${currency} ${getMoney(amount, false, true)}`}
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
