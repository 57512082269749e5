import { links } from './links';
import { os } from './os';
import { PlatformError } from './PlatformError';
import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** Measured location of the phone. Values that the phone didn't measure are null. */
export interface MeasuredPlace extends LatLng {
  altitude: number | null;
  accuracy: number | null;
  speed: number | null;
}

interface PositionOptions {
  /** True to use GPS, which is more exact but takes longer. */
  highAccuracy: boolean;
  timeoutMs: number;
  /** Maximum age of a cached location, in milliseconds. */
  maxAgeMs: number;
}

/**
 * "UNAUTHORIZED": the app has no location permission. "UNAVAILABLE": location is turned off on the phone. "TIMEOUT":
 * the phone found no location in time.
 */
export class PositionError extends PlatformError<'UNAUTHORIZED' | 'UNAVAILABLE' | 'TIMEOUT'> {}

export interface Position {
  /**
   * Returns the phone's location, or rejects with a `PositionError`. Request the location permission before you call
   * this function.
   */
  current(options: PositionOptions): Promise<MeasuredPlace>;
  /** Returns true if location is turned on in the phone's settings. */
  isOn(): Promise<boolean>;
  /** Opens the system's dialog for turning on location, or the phone's settings if the system has no such dialog. */
  askToSwitchOn(): Promise<void>;
  /** Calls `fn` when the customer turns location on or off. */
  onSwitched(fn: (isOn: boolean) => void): Unsubscribe;
}

const load = () => import('expo-location');

async function find({ highAccuracy, maxAgeMs }: PositionOptions): Promise<MeasuredPlace> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await load();
  const known = await getLastKnownPositionAsync({ maxAge: maxAgeMs }).catch(() => null);
  const best = os.name === 'ios' ? Accuracy.Highest : Accuracy.High;
  const accuracy = highAccuracy ? best : Accuracy.Balanced;
  const { coords } = known ?? (await getCurrentPositionAsync({ accuracy }));
  const { latitude, longitude, altitude, speed } = coords;
  return { latitude, longitude, altitude, accuracy: coords.accuracy, speed };
}

/**
 * Checks the phone's settings and permissions to find out why there is no location, because the library's errors have
 * different names on each system.
 */
async function reasonOf(error: unknown): Promise<PositionError> {
  const { getForegroundPermissionsAsync } = await load();
  const message = error instanceof Error ? error.message : undefined;
  if (!(await position.isOn())) return new PositionError('UNAVAILABLE', message);
  const { granted } = await getForegroundPermissionsAsync();
  return new PositionError(granted ? 'TIMEOUT' : 'UNAUTHORIZED', message);
}

export const position: Position = {
  current(options) {
    return new Promise((resolve, reject) => {
      const giveUp = () =>
        reject(new PositionError('TIMEOUT', 'The phone didn’t return its position in time'));
      const wait = setTimeout(giveUp, options.timeoutMs);
      find(options)
        .catch(async (error) => Promise.reject(await reasonOf(error)))
        .then(resolve, reject)
        .finally(() => clearTimeout(wait));
    });
  },
  isOn: async () => (await load()).hasServicesEnabledAsync(),
  async askToSwitchOn() {
    if (os.name === 'ios') return links.openAppSettings();
    await (await load()).enableNetworkProviderAsync();
  },
  onSwitched(fn) {
    // The system sends no event when location is turned on or off. The customer has to leave the app to do this, so the
    // app checks the setting each time it returns to the foreground.
    let wasOn: boolean | undefined;
    const look = async () => {
      const isOn = await position.isOn();
      if (wasOn !== undefined && wasOn !== isOn) fn(isOn);
      wasOn = isOn;
    };
    look();
    return shell.onAppState((state) => void (state === 'active' && look()));
  },
};
