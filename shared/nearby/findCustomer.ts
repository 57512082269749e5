import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { type LatLng, position } from '../../platform/position';

export interface Coordinates extends LatLng {
  /** Height of the visible map area, in degrees. */
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface FoundPlace {
  coordinates: Coordinates | null;
  /** Null if requesting the permission failed. */
  permissionState: PermissionAnswer | null;
}

/**
 * Requests the location permission and returns the customer's location. `coordinates` is null if the location is
 * unknown.
 */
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
