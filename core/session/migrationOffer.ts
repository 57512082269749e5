import { onSessionEnd } from './endSession';

let isOffered = false;

/** Whether the customer was offered a move to another card; the migration screens read it. */
export const isMigrationOffer = () => isOffered;

export function setMigrationOffer(flag: boolean): void {
  isOffered = flag;
}

onSessionEnd(() => setMigrationOffer(false));
