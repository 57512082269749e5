import { links } from './links';
import { os } from './os';
import { PlatformError } from './PlatformError';
import { shell } from './shell';
import type { Unsubscribe } from './Unsubscribe';

export interface LatLng {
  latitude: number;
  longitude: number;
}

/** A place as it was measured; null is what the phone didn't measure. */
export interface MeasuredPlace extends LatLng {
  altitude: number | null;
  accuracy: number | null;
  speed: number | null;
}

interface PositionOptions {
  /** By satellite, which takes longer. */
  highAccuracy: boolean;
  timeoutMs: number;
  /** How old a position may be that the phone knows already. */
  maxAgeMs: number;
}

/**
 * "UNAUTHORIZED": the app may not know. "UNAVAILABLE": the phone's location is switched off. "TIMEOUT": the phone
 * didn't find out.
 */
export class PositionError extends PlatformError<'UNAUTHORIZED' | 'UNAVAILABLE' | 'TIMEOUT'> {}

export interface Position {
  /** Rejects with a `PositionError`. The permission is asked for before. */
  current(options: PositionOptions): Promise<MeasuredPlace>;
  /** Returns true if the phone's location is switched on, by GPS or by network. */
  isOn(): Promise<boolean>;
  /** Where the system has a question for it; else its settings open. */
  askToSwitchOn(): Promise<void>;
  /** Tells when the phone's location was switched on or off. */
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

/** The library's own errors are named differently on each system. */
async function reasonOf(error: unknown): Promise<PositionError> {
  const { getForegroundPermissionsAsync } = await load();
  const message = error instanceof Error ? error.message : undefined;
  if (!(await position.isOn())) return new PositionError('UNAVAILABLE', message);
  const { granted } = await getForegroundPermissionsAsync();
  return new PositionError(granted ? 'TIMEOUT' : 'UNAUTHORIZED', message);
}

/** Where the phone is. */
export const position: Position = {
  current(options) {
    return new Promise((resolve, reject) => {
      const giveUp = () => reject(new PositionError('TIMEOUT', 'No position in time'));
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
    // The system has no event for it, but its question and its settings both lead out of the app.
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
