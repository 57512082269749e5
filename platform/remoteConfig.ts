/*
 * Keeps two sets of values in memory, the app's defaults and the last fetched ones, and looks a
 * key up in the fetched set first.
 */
import { fetchWithTimeout } from './fetchWithTimeout';
import { PlatformError } from './PlatformError';
import { thirdPartyConfig } from './thirdPartyConfig';

export type RemoteValue = boolean | number | string;

export interface RemoteConfig {
  setDefaults(defaults: Record<string, RemoteValue>): void;
  /** Fetches new values. If that fails, the promise rejects and `get` still returns the previous values. */
  fetchAndActivate(): Promise<void>;
  get(key: string): RemoteValue | undefined;
}

const TIMEOUT_MS = 10_000;
let defaults: Record<string, RemoteValue> = {};
let fetched: Record<string, RemoteValue> = {};

const isValue = (value: unknown): value is RemoteValue =>
  ['boolean', 'number', 'string'].includes(typeof value);

export const remoteConfig: RemoteConfig = {
  setDefaults(values) {
    defaults = values;
  },
  async fetchAndActivate() {
    const url = thirdPartyConfig.remoteConfigUrl;
    if (!url) throw new PlatformError('missing', 'The URL of the remote configuration is missing');
    const response = await fetchWithTimeout(url, {}, TIMEOUT_MS);
    // An error status leaves `values` undefined, so it ends in the same rejection as a body that
    // isn't an object.
    const values: unknown = response.ok ? await response.json() : undefined;
    if (typeof values !== 'object' || values === null)
      throw new PlatformError('failed', `Status ${response.status}`);
    // Replaces the whole set, so a key that the server no longer sends falls back to its default.
    // Nulls and nested objects are dropped.
    fetched = Object.fromEntries(Object.entries(values).filter(([, value]) => isValue(value)));
  },
  // With `??`, a fetched false, 0 or '' still wins over the default.
  get: (key) => fetched[key] ?? defaults[key],
};
