/*
 * Asks the store's lookup address for the entry with this app's bundle ID and returns its version
 * and page link. A missing lookup address or a status other than 200 gives a null version, but a
 * 200 answer without a usable result throws, so callers must cope with both.
 */
import { checkForKey } from '../../../core/helpers/lookups';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { outsideServices } from '../../../platform/outsideServices';
import { shell } from '../../../platform/shell';

interface StoreVersion {
  version: string | null;
  /** The app's page in the store. */
  url?: string;
}

/** The version that Apple's store has; none where the store can't be asked. */
export async function getIosVersion(): Promise<StoreVersion> {
  const { storeLookupUrl } = outsideServices;
  if (!storeLookupUrl) return { version: null };
  // Only the Indian storefront is asked, so an app listed solely in other countries yields no
  // result.
  const query = `bundleId=${encodeURIComponent(shell.appId())}&country=in`;
  const response = await apiFetchInstance(`${storeLookupUrl}?${query}`, 'GET');
  if (response.status !== 200) return { version: null };

  const [exists, results] = checkForKey('results', await response.json());
  if (!exists) throw new Error('Unknown error connecting to iTunes.');
  if (!Array.isArray(results) || results.length === 0) throw new Error('App for this bundle ID not found.');
  return {
    version: checkForKey<string>('version', results[0], true) ?? null,
    url: checkForKey<string>('trackViewUrl', results[0], true),
  };
}
