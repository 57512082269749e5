import { onSessionEnd } from './endSession';

let isOffered = false;

/** Returns true if the customer was offered a migration to another card. */
export const isMigrationOffer = () => isOffered;

export function setMigrationOffer(flag: boolean): void {
  isOffered = flag;
}

onSessionEnd(() => setMigrationOffer(false));
