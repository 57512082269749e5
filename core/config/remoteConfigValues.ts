import { type RemoteValue, remoteConfig } from '../../platform/remoteConfig';
import { EventLogger } from '../logging/EventLogger';
import { type RemoteConfigValues, remoteDefaults } from './remoteDefaults';

type Field = keyof RemoteConfigValues;

/** Current remote configuration. Don't store copies of its values, because a later fetch can change them. */
export const remoteConfigValues: RemoteConfigValues = remoteDefaults();

/**
 * Returns the name that the remote config service uses for a setting. Only `vynTripFaqAdded` has another name there.
 */
const keyOf = (field: Field): string => (field === 'vynTripFaqAdded' ? 'vynTripsFaqAdded' : field);
const fields = Object.keys(remoteConfigValues) as Field[];
/** Settings without a default value in the remote config service. */
const withoutDefault: Field[] = ['trackEventsOnPostHog', 'repaymentConfig'];

/**
 * Converts a value for the remote config service. Objects and arrays are sent as JSON, because the service doesn't
 * support them.
 */
const sentAs = (value: unknown): RemoteValue =>
  typeof value === 'object' ? JSON.stringify(value) : (value as RemoteValue);

/**
 * Converts a remote value to the type of the current value. Returns the current value if the conversion isn't possible.
 */
function readAs<T>(value: RemoteValue | undefined, current: T): T {
  // The remote config service may return a boolean for a numeric setting: false means 0, true means 1.
  if (typeof current === 'number' && (value === false || value === 'false')) return 0 as T;
  if (typeof current === 'number' && (value === true || value === 'true')) return 1 as T;
  const fits = (other: unknown): other is T =>
    typeof other === typeof current && other !== null && Array.isArray(other) === Array.isArray(current);
  if (fits(value)) return value;
  try {
    const parsed: unknown = JSON.parse(String(value));
    return fits(parsed) ? parsed : current;
  } catch {
    return current;
  }
}

function take<F extends Field>(field: F): void {
  remoteConfigValues[field] = readAs(remoteConfig.get(keyOf(field)), remoteConfigValues[field]);
}

/** Fetches the remote configuration when the app starts. If the fetch fails, the app keeps its default values. */
export async function getRemoteConfigValues(): Promise<void> {
  const registered = fields.filter((field) => !withoutDefault.includes(field));
  const defaults = registered.map((field) => [keyOf(field), sentAs(remoteConfigValues[field])]);
  try {
    await remoteConfig.setDefaults(Object.fromEntries(defaults));
    await remoteConfig.fetchAndActivate();
  } catch (error) {
    EventLogger.consoleLogger('No remote configuration', error);
    return;
  }
  for (const field of fields) take(field);
}
