import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { createReading } from '../../../core/requests/createReading';
import { forgetProduct } from '../../../core/session/forgetProduct';
import { type MigrationOffer, migrationData } from '../../fd/migrationData';
import { MigrationHelpers, type MigrationMessage } from './MigrationHelpers';

/** Another card for the customer, and how it is offered. */
interface OfferedMove {
  offer: MigrationOffer;
  message: MigrationMessage;
}

/** Null: the customer keeps the card they have. Who has said yes is offered the way on. */
export const offeredMove = createReading({
  async request(): Promise<OfferedMove | null> {
    const { data: offer } = await MigrationHelpers.getMigrationOffer();
    return offer && { offer, message: await MigrationHelpers.updateMessaging(offer) };
  },
  keep(offered) {
    if (offered) migrationData.data.cohortCode = offered.message.cohortCode;
  },
});

/** Who has said yes: their card and its deposit are about to be closed. */
export function useIsMoving(): boolean {
  useFocusEffect(() => void offeredMove.refresh());
  const cohortCode = offeredMove.use(({ data }) => data?.message.cohortCode);
  return cohortCode !== undefined && MigrationHelpers.isDirect(cohortCode);
}

/**
 * Out of the move, for now: the session speaks of the card that the customer still has, whose home the router finds.
 * The banner leads back.
 */
export function leaveMove(navigation: Pick<AppNavigator, 'navigate'>): void {
  forgetProduct();
  offeredMove.markOld();
  navigation.navigate('StatusScreen');
}
