import { Suspense } from 'react';
import { type MapProps, systemMap } from '../../platform/map';
import { DrawnMap } from './DrawnMap';

/** Shows a map that fills its parent: the system's map, or a drawn map on platforms without one. */
export function MapView(props: MapProps) {
  const SystemMap = systemMap();
  if (!SystemMap) return <DrawnMap {...props} />;
  return (
    <Suspense fallback={null}>
      <SystemMap {...props} />
    </Suspense>
  );
}
