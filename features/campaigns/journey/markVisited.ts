import { keyValueStore } from '../../../platform/keyValueStore';

/**
 * Stores the first visit to a journey campaign, so that the offers tab refetches its data once. Don't pass an unchecked
 * id from a deep link, because the id is used as a storage key.
 */
export async function markVisited(campaignUUId: string): Promise<void> {
  try {
    if ((await keyValueStore.get(campaignUUId)) === campaignUUId) return;
    await keyValueStore.set(campaignUUId, campaignUUId);
    await keyValueStore.set('isDashboardVisited', 'oneTime');
  } catch {
    // Ignores errors. If the visit isn't stored, the only effect is that the offers tab updates later.
  }
}
