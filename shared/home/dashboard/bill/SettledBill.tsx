import { getMoney } from '../../../../ui/money/getMoney';
import type { BilledSummary } from '../../../cardBill/lastBill';
import type { SettlementDues } from '../../../repayment/settlement';
import { BillButton, BillCard } from './BillCard';
import { dueBadge } from './dues';

interface SettledBillProps {
  bill: BilledSummary | undefined;
  dues: SettlementDues;
  onPay: () => void;
  onStatement?: () => void;
}

/**
 * Bill card for customers with a settlement: the card issuer accepts a lower amount than the full bill, and the
 * customer pays this amount in parts.
 */
export const SettledBill = ({ bill = {}, dues, onPay, onStatement }: SettledBillProps) => (
  <BillCard
    title="Settlement amount left"
    badge={dueBadge(bill)}
    amount={dues.rest}
    text={`Next payment: ${getMoney(dues.next)}`}
    onPress={onPay}
    onStatement={onStatement}
  >
    <BillButton text="Pay Now" onPress={onPay} />
  </BillCard>
);
