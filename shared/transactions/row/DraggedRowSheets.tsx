import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { pointsText } from '../../rewards/points/spendPoints';
import { RedeemedModal } from '../../rewards/RedeemedModal';
import { RepaySheet } from '../points/RepaySheet';
import { useDraggedRow } from './useDraggedRow';

/**
 * Sheets that open after the customer has swiped a transaction to repay it with points. Render this component once on
 * each page that contains `TransactionView`.
 */
export function DraggedRowSheets() {
  const { row, sheet, closeSheet, redeem } = useDraggedRow();
  const amount = row?.purchase.amount ?? 0;
  return (
    <>
      <RepaySheet amount={sheet === 'confirm' ? amount : null} closeModal={closeSheet} onRedeem={redeem} />
      <InfoSheet
        isVisible={sheet === 'inadequate'}
        onClose={closeSheet}
        title="Inadequate points"
        text={`You need ${pointsText(amount)} to pay for this purchase. You don’t have enough points yet.`}
        button="Got It"
      />
      <RedeemedModal amount={sheet === 'redeemed' ? amount : null} close={closeSheet} />
    </>
  );
}
