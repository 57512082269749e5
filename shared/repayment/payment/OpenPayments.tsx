import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { getMoney } from '../../../ui/money/getMoney';
import type { ListedRepayment } from '../../cardBill/billSummary';

interface OpenPaymentsProps {
  payments: readonly ListedRepayment[];
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** Lists payments that the bank hasn't confirmed yet. Their amounts are still part of the bill. */
export const OpenPayments = ({ payments, navigation }: OpenPaymentsProps) =>
  payments.map((item) => (
    <ActionRow
      key={item.transactionToken}
      icon="schedule"
      tone="amber"
      title={`Your payment of ${getMoney(item.amount)}`}
      text="Your bank has not confirmed this payment yet. Please don’t pay again."
      onPress={() => navigation.navigate('RePaymentDetails', { element: { item } })}
    />
  ));
