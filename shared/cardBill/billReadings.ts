import type { AnyReading } from '../../core/requests/renew';

/**
 * All that changes when money comes in for the bill, goes out by the card, or becomes EMIs. Each reading adds itself
 * where it is made: one whose code hasn't loaded has nothing that could be old.
 */
export const billReadings: AnyReading[] = [];
