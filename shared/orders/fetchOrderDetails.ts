import { recordValidator } from '../../core/errors/basicValidators';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';

/** All that the company knows of an order. `service`: "STORE", "PHYSICAL_GOODS", "BILL" … */
export const fetchOrderDetails = (orderNo: string, service: string) =>
  new APIService(API_URLS.getOrderDetails, {
    queryParams: { orderNo, service },
    validator: recordValidator,
  }).sendRequest();
