import { EventChannel } from '../../../core/helpers/EventChannel';

/** The channel of `RupayActivation`, for the start of the app, which doesn't need the rest of it. */
export const entrances = new EventChannel<Record<string, Record<string, unknown>>>();
