/**
 * Returns true if the purchase was cancelled before it was settled. The customer doesn't pay for it and earns no
 * points.
 */
export const isReversed = ({ state }: { state?: string }): boolean => state === 'Reversed';
