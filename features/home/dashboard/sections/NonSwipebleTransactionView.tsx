/*
 * Connects a transaction to its row: a press logs the event where a screen name is given, then
 * opens the details.
 */
import { memo } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import {
  openTransaction,
  type TransactionRowProps,
} from '../../../../shared/transactions/row/openTransaction';
import { TransactionLine } from '../../../../shared/transactions/row/TransactionLine';
import { DIMENSIONS } from '../../../../ui/theme/THEME';

/** Row for a transaction, without swipe actions. A press opens the transaction's details. */
export const NonSwipebleTransactionView = memo(function NonSwipebleTransactionView(
  props: TransactionRowProps,
) {
  const { element, screen, showSupport } = props;
  const press = () => {
    const { forex, state } = element.item;
    // Without a screen name there is no page to log, so the event is skipped, but the details
    // still open.
    if (screen) EventLogger.actionEvent({ forex, state, pageName: screen, action: 'TransactionDetails' });
    openTransaction(props, showSupport);
  };
  return <TransactionLine entry={element.item} margin={DIMENSIONS.SPACING.r} onPress={press} />;
});
