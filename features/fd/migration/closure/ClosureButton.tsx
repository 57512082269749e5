import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useObserved } from '../../../../core/records/observable';
import { VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { VynText } from '../../../../ui/VynText';
import { migrationOfferData } from '../migrationOfferData';
import { duesOf } from './duesOf';
import type { MigrationBalance } from './MigrationApi';
import { PayDuesButton } from './PayDuesButton';
import type { useMigration } from './useMigration';

interface ClosureButtonProps {
  balance: MigrationBalance;
  migration: Pick<ReturnType<typeof useMigration>, 'getUserBalance' | 'proceed'>;
}

/**
 * Shows the button for the customer's next step in the migration to a new card: pay what they owe, block the old card,
 * or continue.
 */
export function ClosureButton({ balance, migration }: ClosureButtonProps) {
  const navigation = useNavigation();
  const hasAccount = useObserved(() => migrationOfferData.selectedRadioBank) !== null;
  const { isBlocked, eligibleForClosure, repaymentRequired, refundAmount } = balance;

  if (isBlocked) return <VynButton text="Continue" onPress={() => navigation.navigate('StatusScreen')} />;
  if (!eligibleForClosure) return null;
  if (repaymentRequired) {
    const dues = duesOf(balance);
    return dues ? <PayDuesButton balance={balance} amount={dues} onPaid={migration.getUserBalance} /> : null;
  }
  // An unknown `refundAmount` counts as a refund, so that the customer must choose a bank account.
  const hasRefund = refundAmount !== 0;
  const canProceed = hasAccount || !hasRefund;
  return (
    <>
      <VynText size="xs" fontStyle="semiBold">
        Your old card will be blocked
      </VynText>
      <VynButton
        text="Proceed"
        type={canProceed ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
        onPress={() => migration.proceed(hasRefund)}
      />
    </>
  );
}
