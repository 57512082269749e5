import { keyValueStore } from '../../../platform/keyValueStore';

/**
 * Remembers that the customer has opened a journey campaign. After the first visit, the offers tab refetches its data.
 * Only pass ids that the backend has confirmed, because the id becomes a storage key and a link can contain any id.
 */
export async function markVisited(campaignUUId: string): Promise<void> {
  try {
    if ((await keyValueStore.get(campaignUUId)) === campaignUUId) return;
    await keyValueStore.set(campaignUUId, campaignUUId);
    await keyValueStore.set('isDashboardVisited', 'oneTime');
  } catch {
    // Ignores errors, because a visit that isn't stored only delays the refetch of the offers tab.
  }
}
