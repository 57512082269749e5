import { keyValueStore } from '../../../platform/keyValueStore';

/**
 * Notes on this phone that a journey was opened; after the first time the offers tab asks for everything again. Only
 * for a journey that the backend knows: its id is the key, and a link can hand over any.
 */
export async function markVisited(campaignUUId: string): Promise<void> {
  try {
    if ((await keyValueStore.get(campaignUUId)) === campaignUUId) return;
    await keyValueStore.set(campaignUUId, campaignUUId);
    await keyValueStore.set('isDashboardVisited', 'oneTime');
  } catch {
    // Without the mark the offers are only older.
  }
}
