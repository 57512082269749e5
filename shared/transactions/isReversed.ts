/** A purchase that was taken back before the shop had its money: it costs nothing, and brings nothing. */
export const isReversed = ({ state }: { state?: string }): boolean => state === 'Reversed';
