import { EventChannel } from '../../../core/helpers/EventChannel';

/**
 * Event channel of `RupayActivation`. It has its own file, so that the app can start without loading the rest of
 * `RupayActivation`.
 */
export const entrances = new EventChannel<Record<string, Record<string, unknown>>>();
