import { recordValidator } from '../../../core/errors/basicValidators';
import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

export interface ShipmentStatusEntry {
  status: string;
  /** As the courier writes it. */
  timestamp?: string;
}

export interface ShipmentTracking {
  /** The oldest first. */
  history: readonly ShipmentStatusEntry[];
  /** "12 March" */
  deliveryTimeline?: string;
  /** The courier's own page. */
  trackUrl?: string;
  trackNumber?: string;
}

/** Where the goods of an order are on their way. */
export const shipments = oncePer((orderId: string) =>
  createReading({
    request: () =>
      new APIService(API_URLS.getShipmentTracking, {
        method: APIService.requestMethods.POST,
        queryParams: { orderId, service: 'PHYSICAL_GOODS' },
        validator: recordValidator,
        formatter: (answer): ShipmentTracking => ({
          history: (recordsAt('status_history', answer) ?? []).map((entry) => ({
            status: textAt('status', entry) ?? '',
            timestamp: textAt('timestamp', entry),
          })),
          deliveryTimeline: textAt('delivery_timeline', answer),
          trackUrl: textAt('track_data', answer),
          trackNumber: textAt('data.tracks[0].track_number', answer),
        }),
      }).sendRequest(),
  }),
);
