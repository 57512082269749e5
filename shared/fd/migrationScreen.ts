import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { DataStore } from '../../core/storage/DataStore';
import { migrationData } from './migrationData';

/** The device remembers whether the customer still has to read what changes with the new card. */
export const SHOW_MIGRATION_KEY = 'ShowMigration';

/** The new card is active: the move is over. */
export async function setMigrationFlag(): Promise<void> {
  if (!GLOBAL_DATA.isMigrationFlow) return;
  GLOBAL_DATA.isMigrationFlow = false;
  try {
    await DataStore.setDataInLocalStorage(SHOW_MIGRATION_KEY, 'true');
  } catch (error) {
    sendErrorToFirebase(`Error in setMigrationFlag in QuorvelReady, ${error}`);
  }
}

/** Where a card holder's home begins: once after a move with what changes. */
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
