import { useEffect } from 'react';
import { useStableCallback } from '../forms/useStableCallback';

/**
 * `onCovered` functions of the sheets and dialogs that are visible now. They are called when another sheet or dialog
 * opens above them.
 */
const inFront = new Set<() => void>();

/** Returns true if a sheet or dialog is visible. */
export const isLayerOpen = (): boolean => inFront.size > 0;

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
