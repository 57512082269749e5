import { EventChannel } from '../../../core/helpers/EventChannel';

/**
 * Event channel of `RupayActivation`, in a separate file so that the app doesn't have to load all of `RupayActivation`
 * when it starts.
 */
export const entrances = new EventChannel<Record<string, Record<string, unknown>>>();
