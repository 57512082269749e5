import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { CardConsent } from '../../../shared/store/checkout/TokenizeCard';

export interface RentOrder extends CardConsent {
  /** The landlord's. */
  id: string;
  /** Rupees, in digits. */
  amount: string;
  /** Only where the customer has never given it. */
  paymentConsent?: true;
}

/** A rent that waits to be paid on the gateway's page. Until then nothing is charged. */
interface CreatedRent {
  orderNo: string;
  html: string;
}

/** Why the backend refuses the order, in its words for the customer. */
interface RefusedRent {
  refusal: string;
}

/** Where the backend gives no reason. */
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
    // The gateway is asked meanwhile.
    timeout: 60_000,
  }).sendRequest();
