import { Suspense } from 'react';
import { type MapProps, systemMap } from '../../platform/map';
import { DrawnMap } from './DrawnMap';

/** Shows the phone's system map, or a drawn map on platforms without one. The map fills its parent. */
export function MapView(props: MapProps) {
  const SystemMap = systemMap();
  if (!SystemMap) return <DrawnMap {...props} />;
  return (
    <Suspense fallback={null}>
      <SystemMap {...props} />
    </Suspense>
  );
}
