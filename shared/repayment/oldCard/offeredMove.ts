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

/** Another card for the customer, and how it is offered. */
interface OfferedMove {
  offer: MigrationOffer;
  message: MigrationMessage;
}

/** Null: the customer keeps the card they have. One who has said yes is offered the way on. */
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

/** Whether the move waits for the bank: until that has done its part, its customer can't go on. */
export const moveAtBank = createQuery({
  async request(): Promise<boolean> {
    const offered = await offeredMove.ensureData();
    const { product, tenantId } = offered?.offer ?? {};
    if (!offered || !isAccepted(offered) || !product || tenantId === undefined) return false;
    return askAccount({
      // The card that is to come has an account of its own.
      customHeaders: headersOf({ product, tenantId }),
      validator: (account) => required(stringAt('status', account), 'status') === 'MIGRATION_PENDING',
    });
  },
});

/** Whether the customer has said yes: their card and its deposit are about to be closed. */
export function useIsMoving(): boolean {
  useFocusEffect(() => void offeredMove.fetchIfNeeded());
  return offeredMove.use(({ data }) => Boolean(data && isAccepted(data)));
}

/**
 * Out of the move, for now: the session speaks of the card that the customer still has, whose home the router finds.
 * The banner leads back.
 */
export function leaveMove(navigation: Pick<AppNavigation, 'navigate'>): void {
  forgetProduct();
  offeredMove.invalidate();
  moveAtBank.forget();
  navigation.navigate('StatusScreen');
}
