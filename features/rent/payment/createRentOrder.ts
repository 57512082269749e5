import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { CardConsent } from '../../../shared/store/checkout/TokenizeCard';

export interface RentOrder extends CardConsent {
  /** Landlord id. */
  id: string;
  /** Amount in rupees, as digits. */
  amount: string;
  /** Only set if the customer hasn't accepted the terms before. */
  paymentConsent?: true;
}

/** Order with the HTML of the payment gateway's page. Nothing is charged until the customer pays on that page. */
interface CreatedRent {
  orderNo: string;
  html: string;
}

/** Message of the backend that explains why the order was refused. */
interface RefusedRent {
  refusal: string;
}

/** Message for a refused order if the backend gives no reason. */
const NOT_NOW = 'Please try after sometime';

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
    // The backend waits for the payment gateway, which takes long.
    timeout: 60_000,
  }).sendRequest();
