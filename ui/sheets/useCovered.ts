import { useEffect } from 'react';
import { useStableCallback } from '../forms/useStableCallback';

/** For each layer that is in front: what it does when another one opens above. */
const inFront = new Set<() => void>();

/** Whether a sheet or a dialog is before the customer. */
export const isLayerOpen = (): boolean => inFront.size > 0;

/** Calls `onCovered` when a layer that should be seen gives way to another page, or another layer opens above. */
export function useCovered(isVisible: boolean, isInFront: boolean, onCovered?: () => void): void {
  const tell = useStableCallback(onCovered);
  useEffect(() => {
    if (!isVisible) return;
    if (!isInFront) return tell();
    for (const tellBelow of inFront) tellBelow();
    inFront.add(tell);
    return () => void inFront.delete(tell);
  }, [isVisible, isInFront, tell]);
}
