import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { readAtPress } from '../../../../core/requests/readAtPress';
import { toast } from '../../../../platform/toast';
import { PayAgainDialog } from '../../../../shared/payOnce/PayAgainDialog';
import { OpenPayments } from '../../../../shared/repayment/payment/OpenPayments';
import { nameOfPayment, outcomeTexts } from '../../../../shared/repayment/payment/outcomeTexts';
import {
  type ConfirmedPayment,
  pendingRepayments,
} from '../../../../shared/repayment/payment/pendingRepayments';
import { useOwnOpenPayments } from '../../../../shared/repayment/payment/useOpenPayments';
import { usePaying } from '../../../../shared/repayment/payment/usePaying';
import { tinted, VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { getMoney } from '../../../../ui/money/getMoney';
import { areDuesLower } from './duesOf';
import { MigrationApi, type MigrationBalance } from './MigrationApi';

interface PayDuesButtonProps {
  balance: MigrationBalance;
  /** Amount to pay, in rupees. See `duesOf`. */
  amount: number;
  /** Called when the balance has changed and must be refetched. */
  onPaid: () => void;
}

/** Lets the customer pay the dues on their old credit card. */
export function PayDuesButton({ balance, amount, onPaid }: PayDuesButtonProps) {
  const navigation = useNavigation();
  const { stage, question, pay } = usePaying(navigation);
  const openPayments = useOwnOpenPayments();
  const { isBusy, run } = useTask();
  const tellEnd = ({ payment }: ConfirmedPayment) => {
    toast.show(`${nameOfPayment(payment.amount)}: ${outcomeTexts[payment.state]}`, 'long');
    onPaid();
  };
  pendingRepayments.useResult(() => true, tellEnd);

  /**
   * Returns true if the customer now owes less than the page shows. Compares the balance of the old credit card,
   * because the bill in the session already belongs to the new card.
   */
  const isLower = async () => {
    const now = await readAtPress(MigrationApi.getBalance());
    if (!now || !areDuesLower(balance, now)) return false;
    onPaid();
    return true;
  };
  const payDues = () =>
    run(async () => {
      const settled = await pay({ amount, repaymentType: null, isLower });
      // Shows the result if the customer is still on this page. If they have left it, they have already seen the result
      // in a toast.
      if (settled && settled !== 'open' && navigation.isFocused()) tellEnd(settled);
    });
  return (
    <>
      <OpenPayments payments={openPayments} navigation={navigation} />
      <VynButton
        text={`Pay ${getMoney(amount)}`}
        type={isBusy || stage ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        {...(openPayments.length > 0 && tinted)}
        onPress={payDues}
      />
      <PayAgainDialog question={question} />
    </>
  );
}
