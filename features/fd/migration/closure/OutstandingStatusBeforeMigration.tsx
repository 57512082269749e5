/*
 * Shows one of three states, depending on `balance` from `useMigration`: an error with a retry
 * button if it is false, the pending tasks if the card can't be closed yet, and otherwise the
 * outstanding amounts. The footer's `ClosureButton` gets the same `migration` object, so that its
 * actions and this page share one state. While `showModal` is set, `MigrationModal` counts down,
 * and `block` is called only when its time ends.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { leaveMove } from '../../../../shared/repayment/oldCard/offeredMove';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../../ui/headers/CommonHeader';
import { ListError } from '../../../../ui/placeholders/ListError';
import { Screen } from '../../../../ui/Screen';
import { THEME } from '../../../../ui/theme/THEME';
import { PageColumn } from '../../PageColumn';
import { MigrationModal } from '../steps/MigrationModal';
import { migrationFDClosure } from '../steps/migrationStepLists';
import { ClosureButton } from './ClosureButton';
import { CurrentOutstanding } from './CurrentOutstanding';
import type { MigrationBalance } from './MigrationApi';
import { PendingTasks } from './PendingTasks';
import { useMigration } from './useMigration';

/**
 * `eligibleForClosure` is tested first, because pending tasks come before any payment. If it is
 * false, the event leaves out `repaymentRequired`, since spreading false adds no properties.
 */
function logState({ eligibleForClosure, repaymentRequired }: MigrationBalance): void {
  const pageName = !eligibleForClosure
    ? 'Migration_pending_identified'
    : repaymentRequired
      ? 'Migration_Repayment_eligible'
      : 'Migration_Refund_eligible';
  EventLogger.pageEvent({ pageName, ...(eligibleForClosure && { repaymentRequired }) });
}

/** Lets the customer close their old credit card and its FD, which is the last step before they get the new card. */
export default function OutstandingStatusBeforeMigration() {
  const navigation = useNavigation();
  const migration = useMigration();
  const { balance, isLoading, isBusy, showModal, stopCounting, getUserBalance, block } = migration;
  // Runs again for each new balance object, so a refetch logs the state again even if the amounts
  // are equal. A failed load (false) isn't logged.
  useEffect(() => {
    if (balance) logState(balance);
  }, [balance]);

  const toHome = () => {
    leaveMove(navigation);
    // In React Native's back handlers, true means that the press has been handled, so the default
    // back action doesn't run as well.
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      onBackPress={toHome}
      isLoading={isLoading}
      // The page has no back button while the old credit card is being blocked, because leaving the page wouldn't stop
      // the request.
      onLoadingBack={isBusy ? undefined : toHome}
      barStyle="light-content"
      statusBgColor="black"
      screenBgColor={THEME.bg_primary_background}
      footer={balance && <ClosureButton balance={balance} migration={migration} />}
    >
      <CommonHeader text="Upgrade Your Quorvel" color="white" backgroundColor="black" onBackPress={toHome} />
      <PageColumn>
        {balance === false && (
          <ListError
            hasFailed
            header="Oh no!"
            description="We are unable to proceed with your request. Please Retry"
          >
            <VynButton text="Retry" onPress={getUserBalance} />
          </ListError>
        )}
        {balance &&
          (balance.eligibleForClosure ? (
            <CurrentOutstanding data={balance} />
          ) : (
            <PendingTasks pendingTasks={balance.tasks} />
          ))}
      </PageColumn>
      <MigrationModal
        openModal={showModal}
        closeModal={stopCounting}
        onBack={() => {
          // The countdown must stop before the customer leaves, because its end calls `block`.
          stopCounting();
          toHome();
        }}
        onCovered={stopCounting}
        onTimeEnd={() => {
          // Logged before the request starts, so the event records the end of the countdown and
          // not a successful block.
          EventLogger.pageEvent({ pageName: 'Migration_Modal_2' });
          block();
        }}
        MigrationSteps={migrationFDClosure}
        title="Almost There"
        totalDuration={3}
      />
    </Screen>
  );
}
