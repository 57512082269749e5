import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { createQuery } from '../../../core/requests/createQuery';
import { forgetProduct } from '../../../core/session/forgetProduct';
import { askAccount } from '../../card/details/askAccount';
import { type MigrationOffer, migrationData } from '../../fd/migrationData';
import { headersOf } from './MigrationCache';
import { MigrationHelpers, type MigrationMessage } from './MigrationHelpers';

/** Offer to migrate to another card, with the texts of its banner. */
interface OfferedMove {
  offer: MigrationOffer;
  message: MigrationMessage;
}

/**
 * Offer to migrate to another card, or null if the customer has none. An offer that the customer has already accepted
 * stays available and leads to the next step.
 */
export const offeredMove = createQuery({
  async request(): Promise<OfferedMove | null> {
    const { data: offer } = await MigrationHelpers.getMigrationOffer();
    return offer && { offer, message: await MigrationHelpers.updateMessaging(offer) };
  },
  onData(offered) {
    if (offered) migrationData.data.cohortCode = offered.message.cohortCode;
  },
});

const isAccepted = ({ message: { cohortCode } }: OfferedMove): boolean =>
  cohortCode !== undefined && MigrationHelpers.isDirect(cohortCode);

/**
 * True while the bank is processing the migration to the new card. The customer can't continue until the bank has
 * finished.
 */
export const moveAtBank = createQuery({
  async request(): Promise<boolean> {
    const offered = await offeredMove.ensureData();
    const { product, tenantId } = offered?.offer ?? {};
    if (!offered || !isAccepted(offered) || !product || tenantId === undefined) return false;
    return askAccount({
      // Requests the migration status with the headers of the new card, because the new card has its own account.
      customHeaders: headersOf({ product, tenantId }),
      validator: (account) => required(stringAt('status', account), 'status') === 'MIGRATION_PENDING',
    });
  },
});

/**
 * Returns true if the customer has accepted the offer to migrate to another card. The current card and its deposit will
 * then be closed.
 */
export function useIsMoving(): boolean {
  useFocusEffect(() => void offeredMove.fetchIfNeeded());
  return offeredMove.useData(({ data }) => Boolean(data && isAccepted(data)));
}

/**
 * Leaves the migration to another card: switches the session back to the current card and opens `StatusScreen`, which
 * chooses the next page. The customer can continue later with the migration banner.
 */
export function leaveMove(navigation: Pick<AppNavigation, 'navigate'>): void {
  forgetProduct();
  offeredMove.invalidate();
  moveAtBank.forget();
  navigation.navigate('StatusScreen');
}
