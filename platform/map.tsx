import { type ComponentType, lazy, type ReactElement } from 'react';
import { os } from './os';
import type { LatLng } from './position';
import { thirdPartyConfig } from './thirdPartyConfig';

/** Visible part of a map: its centre and its size, in degrees. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  place: LatLng;
  /** Title in the bubble that opens when the customer presses the marker. */
  title: string;
  picture: ReactElement;
  /**
   * Time after which the map stops redrawing the marker, in milliseconds (default: 1000). It must be longer than the
   * animation of `picture`.
   */
  drawnAfter?: number;
}

export interface MapProps {
  /**
   * Region that the map shows first. When this prop changes, the map moves to the new region. The customer can move the
   * map too.
   */
  region: Region;
  markers: readonly MapMarker[];
  /** Customer's location. Null if the app has no location permission. */
  customer: LatLng | null;
  onCalloutPress: (id: string) => void;
}

const ServiceMap = lazy(() => import('./serviceMap'));

/**
 * Returns the map component of the phone's map service, or null if there is no such service. The app then draws a
 * simple map itself.
 */
export const systemMap = (): ComponentType<MapProps> | null =>
  os.name === 'ios' || thirdPartyConfig.androidMapsKey ? ServiceMap : null;
