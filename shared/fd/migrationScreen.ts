import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { DataStore } from '../../core/storage/DataStore';
import { migrationData } from './migrationData';

/** Storage key. The value is "true" until the customer has seen what has changed with the new card. */
export const SHOW_MIGRATION_KEY = 'ShowMigration';

/**
 * Ends the migration to another card after the new card has been activated. After the next login, a page explains what
 * has changed.
 */
export async function setMigrationFlag(): Promise<void> {
  if (!GLOBAL_DATA.isMigrationFlow) return;
  GLOBAL_DATA.isMigrationFlow = false;
  try {
    await DataStore.setDataInLocalStorage(SHOW_MIGRATION_KEY, 'true');
  } catch (error) {
    sendErrorToFirebase(`Error in setMigrationFlag in QuorvelReady, ${error}`);
  }
}

/**
 * Returns the first page after the login. Right after a migration to another card, this is the page that explains what
 * has changed. Otherwise, it is the home page.
 */
export async function getMigrationScreen(): Promise<
  'HomeScreen' | typeof migrationData.screens.MIGRATION_CONGRATS
> {
  try {
    const shows = JSON.parse((await DataStore.getDataFromLocalStorage(SHOW_MIGRATION_KEY)) ?? 'false');
    if (!shows) return 'HomeScreen';
    await DataStore.setDataInLocalStorage(SHOW_MIGRATION_KEY, 'false');
    return migrationData.screens.MIGRATION_CONGRATS;
  } catch (error) {
    sendErrorToFirebase(`Error in getMigrationScreen in QuorvelReady, ${error}`);
    return 'HomeScreen';
  }
}
