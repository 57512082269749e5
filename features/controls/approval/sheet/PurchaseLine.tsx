import { writtenAmount } from '../../../../shared/controls/approval/service/writtenAmount';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { VynText } from '../../../../ui/VynText';

/** Shows the amount and the merchant in one small line. `PurchaseHead` shows them in large type. */
export function PurchaseLine() {
  const transaction = useSwipeToPay((state) => state.transactionData);
  const parts = [transaction.amount > 0 && writtenAmount(transaction), transaction.merchantName];
  return (
    <VynText size="m" fontStyle="semiBold" numberOfLines={2}>
      {parts.filter(Boolean).join(' · ')}
    </VynText>
  );
}
