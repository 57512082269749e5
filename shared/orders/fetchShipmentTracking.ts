import { recordValidator } from '../../core/errors/basicValidators';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** Where the goods of an order are on their way. */
export const fetchShipmentTracking = (orderId: string) =>
  new APIService(API_URLS.getShipmentTracking, {
    method: APIService.requestMethods.POST,
    queryParams: { orderId, service: 'PHYSICAL_GOODS' },
    validator: recordValidator,
  }).sendRequest();
