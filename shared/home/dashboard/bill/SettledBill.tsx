import { getMoney } from '../../../../ui/money/getMoney';
import type { BilledSummary } from '../../../repayment/lastBill';
import type { SettlementDues } from '../../../repayment/settlement';
import { BillButton, BillCard } from './BillCard';
import { dueBadge } from './dues';

interface SettledBillProps {
  bill: BilledSummary | undefined;
  dues: SettlementDues;
  onPay: () => void;
  onStatement?: () => void;
}

/** Shows the bill of a customer with a settlement, which means that the card issuer accepts less than the full bill. */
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
