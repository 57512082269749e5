import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { services } from '../../../core/errors/QuorvelError';
import { idAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { duringSession } from '../../../core/session/duringSession';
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

const DELAY = 2000;

/** Repeats after the first question. What the store sells walks through four states before it is there. */
const repeats = (service: OrderService) => (service === 'RENT' ? 2 : 8);

const isFinal = ({ stage, status }: OrderStatusRecord) =>
  stage === 'REFUND' || status === 'FAIL' || (stage === 'PURCHASED' && status === 'SUCCESS');

async function askOnce(service: OrderService, orderNo: string): Promise<OrderStatusRecord> {
  const isRent = service === 'RENT';
  return new APIService(isRent ? API_URLS.rentPaymentStatus : API_URLS.getOrderDetails, {
    queryParams: { [isRent ? 'id' : 'orderNo']: orderNo, service: backendService(service) },
    service: services.InAppPayment,
    timeout: 15_000,
    validator(answer) {
      const [status, stage] = [textAt('status', answer), textAt('stage', answer)];
      needed(status ?? stage, 'status or stage');
      return {
        ...recordAt('', answer),
        status: status ?? '',
        stage: stage ?? '',
        orderNo: idAt('orderNo', answer) ?? orderNo,
      };
    },
  }).sendRequest();
}

/**
 * Asks until the order's status is final, or often enough: then the last one that came is the answer, or none. A
 * question without a good answer tells nothing of the order, so it only counts as asked.
 */
export async function getStatus(
  service: OrderService,
  orderNo: string,
  onStatus: (record: OrderStatusRecord) => void,
): Promise<OrderStatusRecord | undefined> {
  let last: OrderStatusRecord | undefined;
  for (let left = repeats(service); ; left--) {
    try {
      last = await askOnce(service, orderNo);
      if (isFinal(last)) return last;
      if (left > 0) onStatus(last);
    } catch (error) {
      if (isSessionExpired(error)) throw error;
    }
    if (left === 0) return last;
    await duringSession(sleep(DELAY));
  }
}
