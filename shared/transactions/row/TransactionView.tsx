import { memo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { analytics } from '../../../platform/analytics';
import { THEME } from '../../../ui/theme/THEME';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { drawNetworkLogo } from '../../card/details/networkLogo';
import { pointsBalance } from '../../rewards/points/pointsBalance';
import { useIsRepaid } from '../../rewards/points/repaidPurchases';
import { pointsFor } from '../../rewards/points/spendPoints';
import { repayableOf, useMissingPoints } from '../points/usePointsRepayment';
import { openTransaction, type TransactionRowProps } from './openTransaction';
import { PointsPanel } from './PointsPanel';
import { TransactionLine, type TransactionLineProps } from './TransactionLine';
import { useDraggedRow } from './useDraggedRow';
import { useDragRight } from './useDragRight';

interface TransactionViewProps extends TransactionRowProps, Pick<TransactionLineProps, 'margin'> {
  /**
   * True if the customer can repay the purchase with points by swiping the row. If the customer has too few points, a
   * swipe always shows how many points are missing, even if this prop is false.
   */
  swipeToRedeem?: boolean;
  /** Called after the customer has repaid the purchase with points. */
  statementCall?: () => void;
}

const networks: Readonly<Record<string, CardNetwork>> = {
  VISA: 'VISA',
  MASTERCARD: 'MASTER_CARD',
  MASTER_CARD: 'MASTER_CARD',
  RUPAY: 'RUPAY',
};

/**
 * Returns the logo of the card network. Null if the customer has only one card, because the logo is only needed to tell
 * cards apart.
 */
function getNetworkLogo(network = '', cardCount: number) {
  const name = network.toUpperCase();
  return cardCount >= 2 && Object.hasOwn(networks, name)
    ? drawNetworkLogo(networks[name], 'COLORED', 10)
    : null;
}

/**
 * Row of a transaction in a list. The customer can swipe the row to the right to repay the purchase with points. The
 * page must also render `DraggedRowSheets`.
 */
export const TransactionView = memo(function TransactionView(props: TransactionViewProps) {
  const { element, screen, showSupport = true, statementCall } = props;
  const { item } = element;
  const [swipeToRedeem] = useState(props.swipeToRedeem ?? false);
  const [cardCount] = useState(() => new CardDetailsList().getAllCardsNetworkList().length);
  const isRepaid = useIsRepaid(item);

  const isOpen = item.redeemed === false && !isRepaid && item.eligibleForRedemption !== false;
  const purchase = isOpen ? repayableOf(item) : undefined;
  const missing = useMissingPoints(purchase);
  const hasPanel = missing === 0 ? swipeToRedeem : missing !== undefined;

  const swipeLeftCall = () => {
    if (!purchase || missing === undefined) return;
    analytics.event(missing === 0 ? 'Action_RedeemableSwipe' : 'Action_InadequateSwipe', {
      balRewardPoints: pointsBalance.getData()?.rewardPointsBalance,
      txnAmt: purchase.amount,
      type: 'swipe',
    });
    const { ask, tellInadequate } = useDraggedRow.getState();
    const row = { purchase, close: drag.close, statementCall };
    if (missing === 0) ask(row);
    else tellInadequate(row);
  };
  const drag = useDragRight({ width: PANEL_WIDTH, isPossible: hasPanel, onOpened: swipeLeftCall });

  const press = () => {
    if (drag.isDragging()) return;
    if (screen) EventLogger.actionEvent({ action: 'SeeDetails', pageName: 'TransactionViewClicked' });
    openTransaction(props, showSupport);
  };
  return (
    <View style={styles.row}>
      {purchase && hasPanel && (
        // Hidden from screen readers, whose users can repay the purchase on its details page instead.
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <PointsPanel points={pointsFor(purchase.amount)} missing={missing ?? 0} />
        </View>
      )}
      <Animated.View {...drag.handlers} style={[styles.face, { transform: [{ translateX: drag.offset }] }]}>
        <TransactionLine
          entry={item}
          networkLogo={getNetworkLogo(item.network, cardCount)}
          margin={props.margin}
          onPress={press}
        />
      </Animated.View>
    </View>
  );
});

/**
 * Width of the panel that appears when the customer swipes the row to the right. The panel's longest text fits into
 * this width.
 */
const PANEL_WIDTH = 250;
const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  face: { backgroundColor: THEME.bg_white },
});
