import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { isRefusal } from '../../../../core/requests/isRefusal';
import { OUTCOME_UNKNOWN } from '../../../../core/requests/sendOnce';
import { toast } from '../../../../platform/toast';
import type { MigrationOffer } from '../../../../shared/fd/migrationData';
import { MigrationHelpers } from '../../../../shared/repayment/oldCard/MigrationHelpers';
import { offeredMove } from '../../../../shared/repayment/oldCard/offeredMove';
import { migrationOfferData } from '../migrationOfferData';

/** Who has said yes is offered the way on instead of the page that asks. */
async function isAccepted(): Promise<boolean> {
  const offered = await offeredMove.readAgain();
  const { cohortCode } = offered?.message ?? {};
  return cohortCode !== undefined && MigrationHelpers.isDirect(cohortCode);
}

/** The customer's yes to another card. From then on the router leads them there. */
export function useAcceptedMove(offer: MigrationOffer | undefined, calledFrom: string | undefined) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();

  const accept = (whatsappConsent: boolean) =>
    run(async () => {
      if (!offer) return;
      const { callbackType, error } = await MigrationHelpers.acceptMigrationOffer(whatsappConsent);
      if (callbackType !== 'SUCCESS') {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in acceptMigrationOffer, ${error}`);
        if (isRefusal(error)) return toast.show('Please try after sometime', 'long');
        toast.show(OUTCOME_UNKNOWN);
        if (!(await isAccepted().catch(() => false))) return;
      }
      offeredMove.markOld();
      Object.assign(migrationOfferData, { data: offer, calledFrom: calledFrom ?? null });
      return () => {
        MigrationHelpers.clearDataForMigration(offer);
        navigation.navigate('StatusScreen');
      };
    });
  return { isBusy, accept };
}
