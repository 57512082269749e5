import { getMoney } from '../../../../ui/money/getMoney';
import type { BilledSummary } from '../../../repayment/lastBill';
import type { SettlementDues } from '../../../repayment/settlement';
import { BillButton, BillCard } from './BillCard';
import { dueBadge } from './dues';

interface SettledBillProps {
  bill: BilledSummary | undefined;
  dues: SettlementDues;
  onPay: () => void;
}

/** The company has agreed to less than the bill. */
export const SettledBill = ({ bill = {}, dues, onPay }: SettledBillProps) => (
  <BillCard
    title="Left to settle"
    badge={dueBadge(bill)}
    amount={dues.rest}
    text={`${getMoney(dues.next)} to pay next`}
    onPress={onPay}
  >
    <BillButton text="Pay Now" onPress={onPay} />
  </BillCard>
);
