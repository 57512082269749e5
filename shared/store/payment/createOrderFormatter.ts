import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { settings } from '../../../core/settings';

/** First page of the payment gateway, as a URL or as HTML. */
export type FirstPage = { url: string } | { html: string };

export interface CreatedOrder {
  orderNo: string;
  /** Name of the payment gateway, which is part of the result URLs. */
  gateway: string;
  page: FirstPage;
}

const NO_GATEWAY = 'Quorvel';

/** Returns the URL that the payment gateway redirects to when the payment ends. */
export const resultUrl = (gateway: string, result: 'success' | 'fail' | 'cancel') =>
  `${settings.paymentsUrl}/${gateway}/${result}`;

const fault = (message: string) =>
  createQuorvelError(message, services.InAppPayment, errorNames.FormatterFailed);

function addressIn(answer: unknown): string {
  const url = stringAt('url', answer);
  if (!url) throw fault('No url in the created order');
  return url;
}

/**
 * Functions that parse the response for a new order and return the payment gateway's first page. The response's `key`
 * field says which function to use.
 */
const handlers: Readonly<
  Record<string, (answer: unknown, gateway: string) => Omit<CreatedOrder, 'orderNo'>>
> = {
  base64: (answer, gateway) => ({ gateway, page: { html: readBase64(addressIn(answer)) } }),
  redirect: (answer, gateway) => ({ gateway, page: { url: addressIn(answer) } }),
  // If reward points pay the whole order, no payment is needed. The payment gateway's page then starts at the success
  // URL and closes immediately.
  zero_payment: () => ({ gateway: NO_GATEWAY, page: { url: resultUrl(NO_GATEWAY, 'success') } }),
};

/**
 * Parses the response for a new order, or for a recurring debit that needs authentication. The result says which page of
 * the payment gateway opens first.
 */
export function createOrderFormatter(answer: unknown): CreatedOrder {
  const [hasKey, key] = checkForKey('key', answer);
  const [hasGateway, gateway] = checkForKey('gateway', answer);
  if (!hasKey && !hasGateway) throw fault(`Does not have key -> ${key} | gateway -> ${gateway}`);
  if (typeof key !== 'string' || !Object.hasOwn(handlers, key)) throw fault(`Invalid key -> ${key}`);
  return {
    orderNo: idAt('orderNo', answer) ?? '',
    ...handlers[key](answer, stringAt('gateway', answer) ?? NO_GATEWAY),
  };
}
