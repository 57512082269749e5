import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { toast } from '../../../../platform/toast';
import { outcomeTexts } from '../../../../shared/repayment/payment/outcomeTexts';
import { usePaying } from '../../../../shared/repayment/payment/usePaying';
import { VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { getMoney } from '../../../../ui/money/getMoney';

/** Pays what the old card's deposit doesn't cover. `onPaid`: the balance may be another one. */
export function PayDuesButton({ amount, onPaid }: { amount: number; onPaid: () => void }) {
  const navigation = useNavigation();
  const { stage, pay } = usePaying(navigation);
  const { isBusy, run } = useTask();
  const payDues = () =>
    run(async () => {
      const settled = await pay({ amount, repaymentType: null });
      if (!settled) return;
      if (settled !== 'open') toast.show(outcomeTexts[settled.payment.state], 'long');
      onPaid();
    });
  return (
    <VynButton
      text={`Pay ${getMoney(amount)}`}
      type={isBusy || stage ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
      onPress={payDues}
    />
  );
}
