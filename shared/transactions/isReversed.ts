/** Returns true if the purchase was cancelled before it was settled. The customer pays nothing and earns no points. */
export const isReversed = ({ state }: { state?: string }): boolean => state === 'Reversed';
