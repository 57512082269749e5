import { required } from '../../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { sendOnce } from '../../../../core/requests/sendOnce';
import type { MigrationOffer } from '../../../../shared/fd/migrationData';
import { MigrationHelpers } from '../../../../shared/repayment/oldCard/MigrationHelpers';
import { offeredMove } from '../../../../shared/repayment/oldCard/offeredMove';
import { migrationOfferData } from '../migrationOfferData';

async function send(whatsappConsent: boolean): Promise<true> {
  const { callbackType, error } = await MigrationHelpers.acceptMigrationOffer(whatsappConsent);
  if (callbackType === 'SUCCESS') return true;
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in acceptMigrationOffer, ${error}`);
  throw error;
}

/**
 * Refetches the migration offer. Returns true if its cohort code shows that the customer has accepted the offer (see
 * `isDirect`).
 */
async function findAcceptance(): Promise<true | undefined> {
  const offered = await offeredMove.refetch();
  // Throws an error if the migration offer couldn't be loaded, because its cohort code is then missing.
  const cohortCode = required(offered?.message.cohortCode, 'cohort');
  return MigrationHelpers.isDirect(cohortCode) || undefined;
}

/** Accepts the offer to migrate to another card. Afterwards, `StatusScreen` opens the next step of the migration. */
export function useAcceptedMove(offer: MigrationOffer | undefined, calledFrom: string | undefined) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();

  const accept = (whatsappConsent: boolean) =>
    run(async () => {
      if (!offer) return;
      const sent = await sendOnce({
        id: 'yes to another card',
        send: () => send(whatsappConsent),
        find: findAcceptance,
        onEnd: offeredMove.invalidate,
        texts: {
          made: 'Your upgrade to the new card is confirmed',
          notMade: 'We couldn’t confirm your upgrade to the new card',
        },
      });
      if (sent.is === 'refused') showErrorToast(sent.error, {}, 'Please try after some time', 'long');
      if (sent.is !== 'made') return;
      Object.assign(migrationOfferData, { data: offer, calledFrom: calledFrom ?? null });
      return () => {
        MigrationHelpers.clearDataForMigration(offer);
        navigation.navigate('StatusScreen');
      };
    });
  return { isBusy, accept };
}
