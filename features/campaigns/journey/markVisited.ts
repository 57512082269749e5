import { keyValueStore } from '../../../platform/keyValueStore';

/**
 * Stores that the customer has opened a journey. The offers tab refetches its data after the first visit. Call this
 * only for journeys that the backend knows, because the id is the storage key and a link can contain any id.
 */
export async function markVisited(campaignUUId: string): Promise<void> {
  try {
    if ((await keyValueStore.get(campaignUUId)) === campaignUUId) return;
    await keyValueStore.set(campaignUUId, campaignUUId);
    await keyValueStore.set('isDashboardVisited', 'oneTime');
  } catch {
    // The error can be ignored, because it only delays the refresh of the offers.
  }
}
