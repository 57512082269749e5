import { type ComponentType, lazy, type ReactElement } from 'react';
import { os } from './os';
import type { LatLng } from './position';
import { thirdPartyConfig } from './thirdPartyConfig';

/** What a map shows, in degrees. */
export interface Region extends LatLng {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  place: LatLng;
  /** Stands in the bubble that a press on the marker opens. */
  title: string;
  picture: ReactElement;
  /** When it has got its final look, in milliseconds; a picture that moves takes longer than most. */
  drawnAfter?: number;
}

export interface MapProps {
  /** Each new one moves the map there; what the person does in between is theirs. */
  region: Region;
  markers: readonly MapMarker[];
  /** Where the person is; null while the app may not know. */
  customer: LatLng | null;
  onCalloutPress: (id: string) => void;
}

const ServiceMap = lazy(() => import('./serviceMap'));

/** The map of the system's own service. Null where there is none: the app then draws the ground itself. */
export const systemMap = (): ComponentType<MapProps> | null =>
  os.name === 'ios' || thirdPartyConfig.androidMapsKey ? ServiceMap : null;
