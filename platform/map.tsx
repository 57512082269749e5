import { type ComponentType, lazy, type ReactElement } from 'react';
import { os } from './os';
import { outsideServices } from './outsideServices';
import type { Place } from './position';

/** What a map shows, in degrees. */
export interface Region extends Place {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  place: Place;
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
  customer: Place | null;
  onCalloutPress: (id: string) => void;
}

const ServiceMap = lazy(() => import('./serviceMap'));

/** The map of the system's own service. Null where there is none: the app then draws the ground itself. */
export const systemMap = (): ComponentType<MapProps> | null =>
  os.name === 'ios' || outsideServices.androidMapsKey ? ServiceMap : null;
