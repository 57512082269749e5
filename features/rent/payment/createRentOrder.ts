import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { CardConsent } from '../../../shared/store/checkout/TokenizeCard';

export interface RentOrder extends CardConsent {
  id: string;
  /** Rent in rupees, as a string of digits. */
  amount: string;
  /**
   * True if the customer accepts the terms of rent payments with this order. Undefined if the customer has accepted the
   * terms earlier.
   */
  paymentConsent?: true;
}

/** Order with the HTML of the payment gateway's page. The customer is only charged after paying on that page. */
interface CreatedRent {
  orderNo: string;
  html: string;
}

/** Message from the backend that explains why the order was refused. */
interface RefusedRent {
  refusal: string;
}

/** Message for a refused order if the backend gives no reason. */
const NOT_NOW = 'Please try after some time';

export const createRentOrder = ({ id, amount, paymentConsent, saveCard, paymentToken }: RentOrder) =>
  new APIService(API_URLS.createOrder, {
    method: 'POST',
    body: { service: 'RENT', id, amount, paymentConsent, saveCard, paymentToken },
    validator(answer): CreatedRent | RefusedRent {
      if (!required(booleanAt('status', answer), 'status'))
        return { refusal: stringAt('message', answer) || NOT_NOW };
      return {
        orderNo: required(idAt('orderNo', answer), 'orderNo'),
        html: required(readBase64(required(stringAt('webPage', answer), 'webPage')) || undefined, 'page'),
      };
    },
    // This timeout is longer than usual, because the backend waits for the payment gateway.
    timeout: 60_000,
  }).sendRequest();
