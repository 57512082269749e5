import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { type LatLng, position } from '../../platform/position';

export interface Coordinates extends LatLng {
  /** How much of the map shows around the place, in degrees. */
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface FoundPlace {
  coordinates: Coordinates | null;
  /** Null where it couldn't be asked for. */
  permissionState: PermissionAnswer | null;
}

/** Asks to know where the customer is, and reads it once. */
export async function findCustomer(): Promise<FoundPlace> {
  const permissionState = await permissions.request('LOCATION').catch(() => null);
  if (permissionState !== 'granted' && permissionState !== 'limited')
    return { coordinates: null, permissionState };
  const place = await position
    .current({ highAccuracy: true, timeoutMs: 15_000, maxAgeMs: 10_000 })
    .catch(() => null);
  const coordinates = place && { ...place, latitudeDelta: 0.0421, longitudeDelta: 0.0922 };
  return { coordinates, permissionState };
}
