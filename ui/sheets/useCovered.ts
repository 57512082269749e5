import { useEffect } from 'react';
import { useStableCallback } from '../forms/useStableCallback';

/** Callbacks of the layers in front. They are called when another layer opens above. */
const inFront = new Set<() => void>();

/** Returns true if a sheet or a dialog is open. */
export const isLayerOpen = (): boolean => inFront.size > 0;

/** Calls `onCovered` when another page or another layer covers a visible layer. */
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
