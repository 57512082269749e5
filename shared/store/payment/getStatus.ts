import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { OrderService } from '../Payment';
import { backendService } from './orderBody';

/** How far an order is. */
export interface OrderStatusRecord {
  /** "SUCCESS", "FAIL" or "PENDING". */
  status: string;
  /** "INITIATE" while it is paid, "PURCHASED" while it is placed, "REFUND" when the money goes back. */
  stage: string;
  orderNo: string;
  /** An order's further fields, which differ by what was bought. */
  [detail: string]: unknown;
}

/** What the backend says of an order now. */
export function getStatus(service: OrderService, orderNo: string): Promise<OrderStatusRecord> {
  const isRent = service === 'RENT';
  return new APIService(isRent ? API_URLS.rentPaymentStatus : API_URLS.getOrderDetails, {
    queryParams: { [isRent ? 'id' : 'orderNo']: orderNo, service: backendService(service) },
    service: services.InAppPayment,
    timeout: 15_000,
    validator(answer) {
      const [status, stage] = [stringAt('status', answer), stringAt('stage', answer)];
      required(status ?? stage, 'status or stage');
      return {
        ...objectAt('', answer),
        status: status ?? '',
        stage: stage ?? '',
        orderNo: idAt('orderNo', answer) ?? orderNo,
      };
    },
  }).sendRequest();
}
