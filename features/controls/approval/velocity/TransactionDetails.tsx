/*
 * Draws the card that describes a declined purchase: icon, merchant name, amount and, if the
 * caller wants it, the time. The caller passes the purchase with two display settings, so the card
 * keeps no state. A missing amount or time leaves its row out.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../../../core/helpers/dates';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { UnusualPurchase } from './unusualPurchase';

/**
 * Formats a time in the phone's time zone: "Initiated on 07 Mar, 4:05 pm". Returns "" if the time is missing or
 * invalid.
 */
export function initiatedOn(timeStamp?: string): string {
  // `||` turns undefined and "" alike into NaN. `Number('')` would be 0, and the card would show a
  // day around the start of 1970.
  const date = new Date(Number(timeStamp || Number.NaN));
  if (Number.isNaN(date.getTime())) return '';
  // Only the time is put in lower case, so "4:05 PM" becomes "4:05 pm" while "Mar" keeps its
  // capital.
  return `Initiated on ${formatDate(date, 'DD MMM')}, ${formatDate(date, 'h:mm A').toLowerCase()}`;
}

interface TransactionDetailsProps {
  purchase: UnusualPurchase;
  showTime: boolean;
  opacity: number;
}

export function TransactionDetails({ purchase, showTime, opacity }: TransactionDetailsProps) {
  const { merchantName, merchantLogo, category, amount, transactionTimeStamp } = purchase;
  // Either false or "" if there is nothing to show; both are falsy, so the row below is left out.
  const time = showTime && initiatedOn(transactionTimeStamp);
  return (
    <View style={[styles.card, { opacity }]}>
      <CategoryIcon category={category} merchantLogo={merchantLogo} />
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left" numberOfLines={2}>
          {merchantName}
        </VynText>
        {amount && amount !== '0.00' ? <MoneyComp amount={amount} size="l" /> : null}
        {time ? (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {time}
          </VynText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    alignSelf: 'stretch',
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_3,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
