import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { OrderService } from '../Payment';
import { backendService } from './orderBody';

export interface OrderStatusRecord {
  /** Result of the payment: "SUCCESS", "FAIL" or "PENDING". */
  status: string;
  /** "INITIATE" while the customer pays, "PURCHASED" after the payment, "REFUND" if the payment is refunded. */
  stage: string;
  orderNo: string;
  /** Other fields, which depend on the kind of order. */
  [detail: string]: unknown;
}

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
