import { type RemoteValue, remoteConfig } from '../../platform/remoteConfig';
import { EventLogger } from '../logging/EventLogger';
import { type RemoteConfigValues, remoteDefaults } from './remoteDefaults';

type Field = keyof RemoteConfigValues;

/** Read when they are needed: a later fetch changes them. */
export const remoteConfigValues: RemoteConfigValues = remoteDefaults();

/** Not every field goes by its own name at the service. */
const keyOf = (field: Field): string => (field === 'vynTripFaqAdded' ? 'vynTripsFaqAdded' : field);
const fields = Object.keys(remoteConfigValues) as Field[];
/** These the service knows by itself. */
const withoutDefault: Field[] = ['trackEventsOnPostHog', 'repaymentConfig'];

/** The service keeps no records or lists: they travel as JSON text. */
const sentAs = (value: unknown): RemoteValue =>
  typeof value === 'object' ? JSON.stringify(value) : (value as RemoteValue);

/** The value in the form of the one it replaces; where it has another form, the app keeps its own. */
function readAs<T>(value: RemoteValue | undefined, current: T): T {
  // Whoever switches something on or off there may write a flag for a number.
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

/** Once for each start of the app. Where the service can't be reached the built-in values stay. */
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
