import { needed } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { createReading } from '../../../core/requests/createReading';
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
export const offeredMove = createReading({
  async request(): Promise<OfferedMove | null> {
    const { data: offer } = await MigrationHelpers.getMigrationOffer();
    return offer && { offer, message: await MigrationHelpers.updateMessaging(offer) };
  },
  keep(offered) {
    if (offered) migrationData.data.cohortCode = offered.message.cohortCode;
  },
});

const isAccepted = ({ message: { cohortCode } }: OfferedMove): boolean =>
  cohortCode !== undefined && MigrationHelpers.isDirect(cohortCode);

/** Whether the move waits for the bank: until that has done its part, its customer can't go on. */
export const moveAtBank = createReading({
  async request(): Promise<boolean> {
    const offered = await offeredMove.get();
    const { product, tenantId } = offered?.offer ?? {};
    if (!offered || !isAccepted(offered) || !product || tenantId === undefined) return false;
    return askAccount({
      // The card that is to come has an account of its own.
      customHeaders: headersOf({ product, tenantId }),
      validator: (account) => needed(textAt('status', account), 'status') === 'MIGRATION_PENDING',
    });
  },
});

/** Whether the customer has said yes: their card and its deposit are about to be closed. */
export function useIsMoving(): boolean {
  useFocusEffect(() => void offeredMove.refresh());
  return offeredMove.use(({ data }) => Boolean(data && isAccepted(data)));
}

/**
 * Out of the move, for now: the session speaks of the card that the customer still has, whose home the router finds.
 * The banner leads back.
 */
export function leaveMove(navigation: Pick<AppNavigator, 'navigate'>): void {
  forgetProduct();
  offeredMove.markOld();
  moveAtBank.forget();
  navigation.navigate('StatusScreen');
}
