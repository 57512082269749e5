/*
 * Draws one loan application as a card with its purpose, time, amount, status and transaction ID.
 * The record comes from `loanIntents`, which fills missing texts with empty strings, and the card
 * handles those gaps piece by piece. `timeOf` lowercases just the AM or PM at the end of the
 * formatted text, so the month keeps its capital.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { DashedLine } from '../../../ui/DashedLine';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PurposePicture } from '../PurposePicture';
import type { PlccIntent } from './loanIntents';
import { LoanStatusStyle } from './loanStatus';

/** Formats a date and time: "Mar 5th 2024, 3:07 pm". */
export const timeOf = (date: string): string =>
  getFormattedDate({ date, format: 'MMM Do YYYY, h:mm A' }).replace(/[AP]M$/, (half) => half.toLowerCase());

/** Shows a loan application that the customer has sent, with its status. */
export function ActivityLogContainer({ activityData }: { activityData: PlccIntent }) {
  // Several of these can be empty. Without a `productCategory`, `" Cash"` is trimmed to "Cash".
  // Without a `txnTime`, the line stays blank, because `timeOf` needs a date. An empty `emiId` is
  // shown as a dash.
  const { emiId, productCategory, txnTime, loanAmt, issuerEmiRequestStatus } = activityData;
  // A status that isn't in the table of `loanStatus` gets the pending colours. An empty status
  // gets them too, but its badge isn't drawn.
  const { backgroundColor, color } = LoanStatusStyle(issuerEmiRequestStatus);
  // Optional in the record. If it's undefined, the dashed line is left out along with the text, so
  // the card doesn't end in a divider.
  const reason = activityData.issuerEmiRequestStatusReason;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <PurposePicture purpose={productCategory} />
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1}>
            {`${productCategory} Cash`.trim()}
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {txnTime ? timeOf(txnTime) : ''}
          </VynText>
        </View>
        <MoneyComp amount={loanAmt} size="m" hideSuperScript />
      </View>
      <View style={styles.row}>
        {issuerEmiRequestStatus !== '' && (
          <View style={[styles.badge, { backgroundColor }]}>
            <VynText size="xxs" fontStyle="semiBold" color={color}>
              {issuerEmiRequestStatus}
            </VynText>
          </View>
        )}
        <VynText size="xxs" color={THEME.text_gray} textAlign="right" numberOfLines={1} style={styles.texts}>
          {`Txn ID: ${emiId || '–'}`}
        </VynText>
      </View>
      {reason && (
        <>
          <DashedLine />
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.reason}>
            {reason}
          </VynText>
        </>
      )}
    </View>
  );
}

/**
 * `texts` also styles the transaction ID: its `flex: 1` fills the rest of the row, which keeps the
 * ID at the right edge with or without a badge.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  badge: { paddingHorizontal: DIMENSIONS.SPACING.s, paddingVertical: 3, borderRadius: 10 },
  reason: { lineHeight: 18 },
});
