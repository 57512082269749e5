/*
 * Provides one query per order for the courier's tracking data. Its request posts the order
 * number, checks the answer with a validator and reshapes it into a ShipmentTracking, the form
 * that the delivery components read.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

export interface ShipmentStatusEntry {
  /**
   * Compared exactly and in lower case by the components, for example "complete", "closed" or
   * "canceled".
   */
  status: string;
  /** Date in the courier's format. */
  timestamp?: string;
}

export interface ShipmentTracking {
  /** Steps of the delivery, oldest first. */
  history: readonly ShipmentStatusEntry[];
  /** Text with the expected delivery date, such as "12 March". */
  deliveryTimeline?: string;
  trackUrl?: string;
  trackNumber?: string;
}

/**
 * Callers may use this during rendering, because the same order number gives back the same query.
 */
export const shipments = memoize((orderId: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getShipmentTracking, {
        method: APIService.requestMethods.POST,
        queryParams: { orderId, service: 'PHYSICAL_GOODS' },
        validator: recordValidator,
        // A missing list of steps becomes an empty array, so callers can use `history.at(-1)`
        // without a check. The steps keep the sequence of the answer and aren't sorted here. Only
        // the first track's number is read.
        formatter: (answer): ShipmentTracking => ({
          history: (objectsAt('status_history', answer) ?? []).map((entry) => ({
            status: stringAt('status', entry) ?? '',
            timestamp: stringAt('timestamp', entry),
          })),
          deliveryTimeline: stringAt('delivery_timeline', answer),
          trackUrl: stringAt('track_data', answer),
          trackNumber: idAt('data.tracks[0].track_number', answer),
        }),
      }).sendRequest(),
  }),
);
