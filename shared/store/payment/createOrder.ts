/*
 * Requests a new order and returns its number with the gateway's first page. The validator checks
 * the answer's status, and the formatter, which recurring debits also use, picks the page.
 * Failures on the way reach the caller through `catchAndThrowInAppPayment`.
 */
import { catchAndThrowInAppPayment } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { deviceInfo } from '../../../platform/deviceInfo';
import { type CreatedOrder, createOrderFormatter } from './createOrderFormatter';
import type { OrderData } from './orderBody';

const NOT_CREATED = 'Something went wrong. Order Creation Failed\n\nPlease try after some time';

function createOrderValidator(answer: unknown): unknown {
  const [exists, status] = checkForKey('status', answer);
  const { InAppPayment } = services;
  if (!exists) throw createQuorvelError('OrderId Creation Failed', InAppPayment, errorNames.ValidatorFailed);
  // A falsy `status` gets a different error name than a missing one, and the backend's own message
  // takes precedence over `NOT_CREATED`.
  if (!status) {
    const message = stringAt('message', answer) ?? NOT_CREATED;
    throw createQuorvelError(message, InAppPayment, errorNames.VelocityDeclined);
  }
  return answer;
}

/** Creates an order. `body` is the result of `createRequestBody`. */
export async function createOrder(body: OrderData): Promise<CreatedOrder> {
  try {
    // Device details are optional: if reading them fails, `platform` is undefined and the order is
    // still requested.
    const device = await deviceInfo.getDeviceInfo().catch(() => undefined);
    const order = await new APIService(API_URLS.createOrder, {
      method: APIService.requestMethods.POST,
      customHeaders: { platform: device?.systemName },
      body,
      validator: createOrderValidator,
      formatter: createOrderFormatter,
      service: services.InAppPayment,
      // This timeout is longer than usual, because the backend contacts the payment gateway before it responds.
      timeout: 60_000,
    }).sendRequest();
    // The formatter turns a missing order number into an empty string instead of throwing, so that
    // case is rejected here.
    if (!order.orderNo) throw new Error('The response contains no order number');
    return order;
  } catch (error) {
    throw catchAndThrowInAppPayment(error, 'createOrder');
  }
}
